import { buildWorkoutFromFullWorkout } from '../session/playOrder';
import { testCircuit, testWorkout } from '../session/testWorkouts';
import { getCircuitType } from '../workoutLabels';
import { buildWorkoutList } from './workoutList';

const warmup = testWorkout('warm', [testCircuit('w', 0, [{ sets: [10] }])]);
const full = testWorkout(
  'full',
  [testCircuit('pair', 0, [{ sets: [8, 8] }, { sets: [12] }]), testCircuit('single', 1, [{ sets: [5] }])],
  { warmup: warmup as never },
);

const list = (withWarmup: boolean, isResumable = false, workout = full) =>
  buildWorkoutList({ workout: buildWorkoutFromFullWorkout(workout, withWarmup), withWarmup, isResumable }).map((item) => {
    if (item.type === 'sectionHeader') return item.warmup ? '# warm-up' : '# main';
    const { circuitExercise, circuitIndex, circuitType, withCircuitHeader, renderIndicator, lastOfSection } = item;
    const marks = [withCircuitHeader && circuitType, renderIndicator && '|', lastOfSection && 'last'].filter(Boolean);
    return [`${circuitIndex}:${circuitExercise.id}`, ...marks].join(' ');
  });

const main = (first: number) => [
  '# main',
  `${first}:pair.0 ${getCircuitType(2)} |`,
  `${first}:pair.1 |`,
  `${first + 1}:single.0 last`,
];

test.each([
  ['with its warm-up', list(true), ['# warm-up', '0:w.0 last', ...main(1)]],
  ['without it, which can still be switched on', list(false), ['# warm-up', ...main(0)]],
  ['resumed without it', list(false, true), main(0)],
  ['that has none', list(false, false, { ...full, warmup: null }), main(0)],
])('lists a workout %s', (_, items, expected) => {
  expect(items).toEqual(expected);
});
