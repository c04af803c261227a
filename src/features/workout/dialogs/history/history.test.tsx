import { render, screen } from '@testing-library/react-native';

import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { HistoryRecords } from './HistoryRecords';
import { HistorySet } from './HistorySet';

test('a computed number of repetitions reads as a whole one', () => {
  const best = { weight: 9.69999981, scored: 11.99999981, date: '2026-03-02T00:00:00.000Z' };
  render(
    <>
      <HistoryRecords type={CircuitExerciseType.Reps} personalRecords={{ maxWeight: best, maxScored: best }} />
      <HistorySet setIndex={0} exerciseType={CircuitExerciseType.Reps} isLast weight={9.7} scored={best.scored} />
    </>,
  );
  expect(screen.getAllByText(/12 x 9\.7 公斤/)).toHaveLength(2);
  expect(screen.getByText('12')).toBeTruthy();
});
