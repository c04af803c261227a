import { renderHook } from '@testing-library/react-native';

import { useFirstSteps } from './useFirstSteps';

const mockProgression = jest.fn();
jest.mock('@/features/progression/useProgression', () => ({ useProgression: () => mockProgression() }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.mock('../popups/homepagePopups', () => ({ useHomepagePopups: () => jest.fn() }));

const program = { weeks: [{}] };

test.each([
  ['loads until her progress in the programme has arrived, too', { currentProgram: program }, true],
  ['doesn’t wait for a week without a programme', { currentProgram: null }, false],
  ['doesn’t wait for a week of a programme without weeks', { currentProgram: { weeks: [] } }, false],
  ['doesn’t wait for a week of a removed programme', { currentProgram: program, isProgramRemoved: true }, false],
])('the first workout in the checklist %s', (_, progression, loading) => {
  mockProgression.mockReturnValue({ currentWeek: null, customWeek: { loading: true }, ...progression });
  const { result } = renderHook(useFirstSteps);
  const step = result.current.steps.find(({ step }) => step === 'completeFirstWorkout');
  expect(Boolean(step?.loading)).toBe(loading);
});
