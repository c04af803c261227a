import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { requestGraphQL } from '../../../src/api/graphql';
import { Loader } from '../../../src/components/loaders/Loader';
import colors from '../../../src/components/theme/colors';
import { viewportWidth } from '../../../src/components/theme/metrics';
import { GetFullWorkoutByIdDocument } from '../../../src/definitions/graphql/generated';
import { LocalWorkoutProvider } from '../../../src/features/workout/player/localWorkoutContext';
import type { FullWorkout } from '../../../src/features/workout/workoutSession';
import { useQueryQueueConsumer } from '../../../src/store/useQueryQueueConsumer';
import { WorkoutPlayer } from '../player/WorkoutPlayer';
import { SignedIn } from '../SignedIn';

/** Plays a seeded workout with the engine's own parts: `?page=workoutEngine&workout=beat-the-clock`. */
export function WorkoutEngine() {
  return (
    <View style={styles.screen}>
      <SignedIn>
        <LoadedWorkout id={new URLSearchParams(location.search).get('workout') ?? 'strong-start'} />
      </SignedIn>
    </View>
  );
}

function LoadedWorkout({ id }: { id: string }) {
  const [fullWorkout, setFullWorkout] = useState<FullWorkout>();
  /** Each opening has a session of its own. */
  const [opening, setOpening] = useState(0);
  useQueryQueueConsumer();
  useEffect(() => {
    requestGraphQL(GetFullWorkoutByIdDocument, { workoutId: id }).then(({ workout }) => setFullWorkout(workout), console.error);
  }, [id]);

  if (!fullWorkout) return <Loader color={colors.v2.purple} />;
  return (
    <LocalWorkoutProvider key={opening}>
      <WorkoutPlayer fullWorkout={fullWorkout} onLeave={() => setOpening(opening + 1)} />
    </LocalWorkoutProvider>
  );
}

/** The gallery's own bar stays above. */
const GALLERY_BAR = 56;

const styles = StyleSheet.create({
  screen: {
    width: viewportWidth,
    height: window.innerHeight - GALLERY_BAR,
    alignSelf: 'center',
    marginTop: -16,
    marginBottom: -60,
    overflow: 'hidden',
  },
});
