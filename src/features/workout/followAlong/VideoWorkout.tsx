import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePageFocus } from '@/components/header/usePageFocus';
import { useModalAndroidBackHandler } from '@/components/modals/useModalAndroidBackHandler';
import colors from '@/components/theme/colors';
import type { RootStackParamList } from '@/navigation/routeParams';
import { useIsCovered } from '@/navigation/useIsCovered';
import { casting } from '@/platform/casting';
import { VideoWorkoutCastRemote } from './casting/VideoWorkoutCastRemote';
import { useCastSession } from './casting/useCastSession';
import { VideoWorkoutVideo } from './video/VideoWorkoutVideo';
import { useQuestionBeforeLink } from './video/useQuestionBeforeLink';
import { VideoWorkoutContext, useVideoWorkoutActions } from './video/useVideoWorkout';

/**
 * A class on video, without sets and without the session: on the phone (`video/`), or on the television while one is
 * connected (`casting/`); the position goes from one to the other. Whatever ends it calls `completeWorkout` of
 * `useVideoWorkout`, whose latch makes one history of one class. In a browser the televisions are simulated and really
 * play; `window.device` places them, watches them and switches them off.
 */
export function VideoWorkout() {
  const { workout } = useRoute<RouteProp<RootStackParamList, 'VideoWorkout'>>().params;
  usePageFocus({ statusBarStyle: 'light', rootViewBackground: 'dark' });
  useModalAndroidBackHandler({});
  const isCovered = useIsCovered();
  const connected = useCastSession();
  const [castSession, setCastSession] = useState(connected);
  // What covers the class can use the televisions for itself.
  if (!isCovered && castSession !== connected) setCastSession(connected);
  const { isCompleting, ...actions } = useVideoWorkoutActions(isCovered);
  useQuestionBeforeLink(isCompleting);
  // A link can end the class: the television doesn't wait for it to go on.
  useEffect(() => () => void casting.endSession().catch(() => undefined), []);
  /** Where the other screen takes over, in seconds. */
  const [defaultVideoTimer, setDefaultVideoTimer] = useState(0);

  // While it is completed nothing may play on, nor begin anew when the television goes.
  const isPlaying = castSession !== undefined && !isCompleting;
  return (
    <View style={styles.screen}>
      <VideoWorkoutContext value={actions}>
        {isPlaying && castSession ? (
          <VideoWorkoutCastRemote
            key={castSession.television.id}
            session={castSession}
            workout={workout}
            videoUrl={workout.videos[0]?.video.url ?? ''}
            defaultVideoTimer={defaultVideoTimer}
            isCovered={isCovered}
            onCastingEnds={setDefaultVideoTimer}
          />
        ) : null}
        {isPlaying && !castSession ? (
          <VideoWorkoutVideo
            workout={workout}
            defaultVideoTimer={defaultVideoTimer}
            isCovered={isCovered}
            handOver={setDefaultVideoTimer}
          />
        ) : null}
      </VideoWorkoutContext>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.v2.black3 } });
