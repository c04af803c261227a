import { useIsFocused } from '@react-navigation/native';
import { startOfWeek } from 'date-fns/startOfWeek';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useModal } from '@/components/modals/useModal';
import { useUserStatsQuery } from '@/definitions/graphql/generated';
import { useWorkoutStore } from '@/features/workout/workoutSession';
import { now } from '@/utils/clock';
import { useWeeklyGoalsCompletion } from './celebration';
import { WeeklyGoalsCompletion } from './WeeklyGoalsCompletion';
import { WeeklyGoalsConfetti } from './WeeklyGoalsConfetti';
import { useActiveTimePerWeek, useWorkoutPerWeek } from './weeklyObjectives';

/** She sees the page itself first. */
const POPUP_DELAY = 2000;

/** For a completion page: celebrates when this workout has fulfilled both goals of her week. */
export function useWorkoutCompletionGoals({ openedFrom }: { openedFrom: 'workout' | 'history' }): void {
  const { openModal } = useModal();
  const { workoutsPerWeekObjective } = useWorkoutPerWeek();
  const { activeTimePerWeekObjective } = useActiveTimePerWeek();
  const { displayedThisWeek } = useWeeklyGoalsCompletion();

  // Asked once this workout is recorded, or it would be missing.
  const isRecorded = useWorkoutStore((state) => state.workoutHistoryId !== null);
  const [startDate] = useState(() => startOfWeek(now(), { weekStartsOn: 1 }).toISOString());
  const enabled = openedFrom === 'workout' && isRecorded;
  const query = useUserStatsQuery({ startDate }, { enabled, staleTime: 0, gcTime: 0 });
  const week = query.isFetchedAfterMount ? query.data?.userStats : undefined;

  const isReady = Boolean(week && workoutsPerWeekObjective && activeTimePerWeekObjective) && displayedThisWeek === false;
  const isDecided = useRef(false);
  const decide = useEffectEvent(() => {
    if (isDecided.current || !week) return;
    isDecided.current = true;
    const workoutsCompleted = Number(week.numberOfWorkoutDone);
    const activeMinutes = Number(week.secondsSpentInWorkout) / 60;
    if (workoutsCompleted < workoutsPerWeekObjective! || activeMinutes < activeTimePerWeekObjective!) return;
    openModal({
      ModalComponent: WeeklyGoalsCompletion,
      modalProps: { workoutsCompleted, activeMinutes },
      ModalForeground: WeeklyGoalsConfetti,
      position: 'center',
      disableOverlayAction: true,
    });
  });
  // A link can lead her into the next workout from here.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isReady || !isFocused) return undefined;
    const popup = setTimeout(() => decide(), POPUP_DELAY);
    return () => clearTimeout(popup);
  }, [isReady, isFocused]);
}
