import { useEffect, useEffectEvent } from 'react';

import type { WorkoutCompletion } from '../../../../navigation/routeParams';
import { useProfileStore } from '../../../../store/modules/userProfile';
import { logEvent } from '../../../../utils/analytics';

/** Tells the analytics of the workout once its duration is known. */
export function useCompletionEvents({ completionSummary, from, isChallengeWorkout }: WorkoutCompletion, duration?: number) {
  const logAnalyticsEvent = useEffectEvent((milliseconds: number) => {
    const { workoutId, workoutTitle, workoutProgressionPercentage, programId } = completionSummary;
    if (from === 'workout') {
      const { clientType, coachEmail } = useProfileStore.getState();
      void logEvent('workout_complete', {
        workoutId,
        workoutTitle,
        completionPercentage: workoutProgressionPercentage,
        userWorkoutDuration: Math.round(milliseconds / 1000),
        programId: programId ?? '',
        isChallengeWorkout: isChallengeWorkout ?? false,
        clientType: clientType ?? '',
        coachEmail: coachEmail ?? '',
      });
    }
    void logEvent('workout_survey_viewed', { flow: 'workout_completion_flow', workoutId });
  });
  useEffect(() => {
    if (duration) logAnalyticsEvent(duration);
  }, [duration]);
}
