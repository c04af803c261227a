import { I18n } from '@/localisation/I18n';
import { testCircuit } from './session/testWorkouts';
import {
  getCircuitType,
  getExerciseSetInitialValues,
  getItemCategoryProps,
  getSortedEquipments,
  getWorkoutSetLabel,
} from './workoutLabels';

beforeEach(() => {
  I18n.locale = 'en-US';
});

test('labels of sets and circuits', () => {
  expect(getWorkoutSetLabel(1, 4)).toBe('Set 2/4');
  expect([0, 1, 2, 3, 5].map(getCircuitType)).toEqual(['', '', 'Superset', 'Triset', 'Circuit']);
  I18n.locale = 'zh-TW';
  expect(getWorkoutSetLabel(1, 4)).toMatch(/^2\/4\S+$/);
});

const categories = (...slugs: string[]) =>
  slugs.map((slug) => ({ category: { slug, color: '#123456', translations: { title: slug } } }));

test.each([
  ['GENERIC', ['cardio', 'challenge'], [], ['challenge', '#123456']],
  ['GENERIC', ['cardio', 'challenge'], ['challenge'], ['cardio', '#8E92A8']],
  ['RECOVERY', ['recovery', 'stretching'], [], ['stretching', '#DCB0FF']],
  ['RECOVERY', ['recovery'], [], ['Yoga', '#A898ED']],
  ['RECOVERY', [], [], ['Workout', '#bc4e9c']],
  ['GENERIC', ['stretching'], [], ['Workout', '#bc4e9c']],
  ['VIDEO', [], [], ['Follow along', '#FFB112']],
  ['VIDEO', [], ['follow-along'], ['Workout', '#bc4e9c']],
] as const)('the tag of a %s workout in %j without %j', (type, slugs, excludeCategories, [title, color]) => {
  const tag = getItemCategoryProps({ type, categories: categories(...slugs) }, { excludeCategories: [...excludeCategories] });
  expect(tag).toEqual({ title, color });
});

test.each([
  ['metric', 12, { weight: 10, scored: 9 }, false, { weight: '10', scored: '9' }],
  ['imperial', 12, { weight: 10, scored: 0 }, false, { weight: '22.046', scored: '12' }],
  ['metric', 12, { weight: NaN, scored: NaN }, false, { weight: '0', scored: '' }],
  ['metric', 12, { weight: 0, scored: 0, isScoreEntered: true }, false, { weight: '0', scored: '0' }],
  ['metric', 12, undefined, true, { weight: '0', scored: '12' }],
  ['metric', 1, { weight: 0, scored: 1 }, true, { weight: '0', scored: '-' }],
  ['metric', 1, { weight: 0, scored: 1 }, false, { weight: '0', scored: '1' }],
] as const)(
  'the first values of a set: %s, %s planned, logged %j, to failure %s',
  (unitSystem, reps, history, isToFailure, expected) => {
    const [circuitExercise] = testCircuit('c', 0, [{ sets: [reps] }]).circuit.circuitExercises;
    circuitExercise.sets[0].toFailure = isToFailure;
    expect(getExerciseSetInitialValues({ history, circuitExercise, exerciseSetIndex: 0, unitSystem })).toEqual(expected);
  },
);

test('equipment is sorted by name in a new list', () => {
  const named = (name: string) => ({ equipment: { translations: { name } } });
  const list = [named('Mat'), named('bench'), named('Dumbbells')];
  expect(getSortedEquipments(list)).toEqual([list[1], list[2], list[0]]);
  expect(getSortedEquipments(null)).toEqual([]);
});
