import { ProgramLevel } from '@/definitions/graphql/generated';
import { countActiveFilters, DurationOptions, getDurations, getProgramFilters } from './programFilters';

const { Short, Medium, Long } = DurationOptions;

test.each([
  [[], undefined, undefined],
  [[Short], undefined, 20],
  [[Medium], 20, 40],
  [[Long], 40, undefined],
  [[Short, Medium], undefined, 40],
  [[Medium, Long], 20, undefined],
  [[Short, Long], undefined, undefined],
])('%j lasts from %s to %s minutes', (durations, minWorkoutDuration, maxWorkoutDuration) => {
  expect(getDurations(durations)).toEqual({ minWorkoutDuration, maxWorkoutDuration });
});

test('equipment and "none" count as one filter; empty lists as none', () => {
  expect(countActiveFilters({ equipmentIds: ['mat'], withoutEquipments: true })).toBe(1);
  expect(countActiveFilters({ levels: [], withoutEquipments: false })).toBe(0);
  expect(countActiveFilters({ levels: [ProgramLevel.Beginner], durations: [Short], objectiveIds: ['a'], authorIds: ['b'] })).toBe(
    4,
  );
});

test('only a real tag is sent as one', () => {
  const ask = (selectedTagId: string) => getProgramFilters({ selectedTagId, filters: {} });
  expect(ask('strength')).toMatchObject({ tagsIds: ['strength'], completed: false });
  expect(ask('completed')).toMatchObject({ tagsIds: undefined, completed: true });
  expect(ask('all')).toMatchObject({ tagsIds: undefined, completed: false });
});
