import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import type { ExerciseRecord } from '../../workoutSession';
import { findBestSets } from './bestSets';

beforeAll(() => {
  I18n.locale = 'en-US';
});

const { Reps, Time } = CircuitExerciseType;
const date = '2026-01-05';
const record = (scored: number, weight: number): ExerciseRecord => ({
  exerciseId: 'squat',
  maxScored: { scored, weight: 0, date },
  maxWeight: { scored: 1, weight, date },
});

function best(sets: [scored: number, weight: number][], options: Partial<Parameters<typeof findBestSets>[0]> = {}) {
  const done = sets.map(([scored, weight]) => ({ scored, weight }));
  const { values } = findBestSets({ sets: done, exerciseType: Reps, unitSystem: 'metric', ...options });
  return values.map(({ text, isHighlighted }) => (isHighlighted ? `${text} (record)` : text));
}

test.each<[string, Parameters<typeof best>, string[]]>([
  [
    'the heavier of equal scores',
    [
      [
        [12, 0],
        [10, 20],
        [12, 15],
      ],
    ],
    ['12 x 15 kg', '10 x 20 kg'],
  ],
  [
    'one entry for equal sets',
    [
      [
        [10, 20],
        [10, 20],
      ],
    ],
    ['10 x 20 kg'],
  ],
  [
    'body weight',
    [
      [
        [12, 0],
        [15, 0],
        [15, 0],
      ],
    ],
    ['15 reps'],
  ],
  ['time', [[[45, 0]], { exerciseType: Time }], ['0:45']],
  ['time with a weight', [[[60, 5]], { exerciseType: Time }], ['01:00 x 5 kg']],
  ['pounds', [[[10, 5]], { unitSystem: 'imperial' }], ['10 x 11 lbs']],
  ['as many as ever', [[[15, 0]], { record: record(15, 0) }], ['15 reps']],
  ['more than ever', [[[16, 0]], { record: record(15, 0) }], ['16 reps (record)']],
  [
    'heavier than ever',
    [
      [
        [12, 10],
        [8, 22],
      ],
      { record: record(15, 20) },
    ],
    ['12 x 10 kg', '8 x 22 kg (record)'],
  ],
  ['a record of nothing', [[[16, 5]], { record: record(0, 0) }], ['16 x 5 kg']],
  ['no sets', [[]], []],
])('%s', (_, done, expected) => expect(best(...done)).toEqual(expected));
