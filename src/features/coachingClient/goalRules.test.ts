import {
  isGoalCaloriesComplete,
  isGoalStepsComplete,
  isWithinAllowance,
  prepareMacrosForRender,
  prepareStepsAndGoalsForRender,
} from './goalRules';

test.each([
  { value: 1749, goal: 1800, isReached: false, isWithin: true },
  { value: 1750, goal: 1800, isReached: true, isWithin: true },
  { value: 1850, goal: 1800, isReached: true, isWithin: true },
  { value: 1851, goal: 1800, isReached: false, isWithin: false },
  { value: 0, goal: 0, isReached: true, isWithin: true },
])('$value calories of $goal', ({ value, goal, isReached, isWithin }) => {
  expect([isGoalCaloriesComplete(value, goal), isWithinAllowance(value, goal)]).toEqual([isReached, isWithin]);
});

test('steps have a lower bound only, and nutrients are shown in whole grams', () => {
  expect([7999, 8000, 20000].map((steps) => isGoalStepsComplete(steps, 8000))).toEqual([false, true, true]);
  const [proteins, fats, carbs] = prepareMacrosForRender(
    { proteins: 12.5, fats: 12.4, carbs: 0 },
    { proteins: 80.4, fats: 60, carbs: 200 },
  );
  expect([proteins.current, proteins.goal, fats.current, carbs.goal]).toEqual([13, 80.4, 12, 200]);
});

const goals = [
  { date: '2026-03-10T00:00:00.000Z', steps: 9000 },
  { date: '2026-03-04T08:00:00.000Z', steps: 7000 },
  { date: '2026-03-04T00:00:00.000Z', steps: 6000 },
  { date: '2026-03-06T00:00:00.000Z', steps: null },
];
test.each([
  { day: 'of its own, the first of two', date: new Date(2026, 2, 4), goal: 6000 },
  { day: 'after the last goal before it', date: new Date(2026, 2, 5, 23, 59), goal: 7000 },
  { day: 'whose goal has no steps', date: new Date(2026, 2, 6), goal: 0 },
  { day: 'before all goals', date: new Date(2026, 2, 1), goal: 9000 },
  { day: 'without any goals', date: new Date(2026, 2, 4), goal: 0, none: true },
])('the step goal of a day $day', ({ date, goal, none }) => {
  expect(prepareStepsAndGoalsForRender([{ date, steps: 5 }], none ? [] : goals)).toEqual([{ date, steps: 5, goal }]);
});
