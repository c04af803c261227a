import { useEffect, useState } from 'react';

import { useVideoPlayer, type VideoPlayer } from '@/platform/video';
import { wait } from '@/utils/wait';
import { getExerciseClip, getExercisePicture } from '../../exercisePicture';
import { useWorkoutStore } from '../../workoutSession';

const COVERING_TIME = 300;
/** A film that takes longer must not hold the workout up. */
const LONGEST_WAIT = 8000;

/** What lies over the film: its still, with a loader as long as it may still come. */
export interface FilmCover {
  still: string;
  isShown: boolean;
  isLoading: boolean;
}

interface AwaitedFilm {
  address: string;
  hasArrived: boolean;
}

interface FilmChange {
  player: VideoPlayer;
  address: string;
  /** False once another film is wanted or the player has gone. */
  isLatest: () => boolean;
  onAwaited: (film: AwaitedFilm) => void;
}

async function changeFilm({ player, address, isLatest, onAwaited }: FilmChange): Promise<void> {
  const { pauseSetTimer, releaseSetTimer } = useWorkoutStore.getState();
  // The set of a swapped exercise waits for its film.
  pauseSetTimer({ manual: false });
  await wait(COVERING_TIME);
  if (!isLatest()) return;

  const arrival = player.replace(address || null).then(
    () => Boolean(address),
    () => false,
  );
  const hasArrived = await Promise.race([arrival, wait(LONGEST_WAIT).then(() => false)]);
  if (!isLatest()) return;
  if (!useWorkoutStore.getState().isPaused) player.play();
  onAwaited({ address, hasArrived });
  releaseSetTimer();
  if (!hasArrived && (await arrival) && isLatest()) onAwaited({ address, hasArrived: true });
}

/** Plays the clip of the exercise that is on, during a rest of the coming one. */
export function useExerciseFilm() {
  const player = useVideoPlayer({ isMuted: true, isLooping: true, mixesWithOthers: true });
  const exercise = useWorkoutStore((state) => (state.isResting ? state.getExerciseOfNextSet() : state.getCurrentExercise()));
  const clip = getExerciseClip(exercise);
  const isPaused = useWorkoutStore((state) => state.isPaused);
  const address = clip?.url ?? '';
  /** The latest film that was waited for. */
  const [awaited, setAwaited] = useState<AwaitedFilm>();

  useEffect(() => {
    let isLatest = true;
    void changeFilm({ player, address, isLatest: () => isLatest, onAwaited: setAwaited });
    return () => {
      isLatest = false;
    };
  }, [player, address]);

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  const isLoading = awaited?.address !== address;
  // Where nobody has filmed it, the exercise's own picture shows what to do.
  const still = clip?.thumbnailUrl ?? (exercise && getExercisePicture(exercise)) ?? '';
  const cover: FilmCover = { still, isLoading, isShown: isLoading || !awaited.hasArrived };
  return { player, cover };
}
