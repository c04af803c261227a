import { act, render, screen, userEvent } from '@testing-library/react-native';

import { startTestServer } from '@/api/testServer';
import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { useSettingsStore } from '@/store/modules/userSettings';
import type { WorkoutTrackingModalProps } from '../../dialogs/tracking/WorkoutTrackingModal';
import { useWorkoutStore } from '../../workoutSession';
import type { CompletedExercise } from '../completionSummary';
import { CompletionModalExercise } from './CompletionModalExercise';

let mockForm: WorkoutTrackingModalProps;
jest.mock('@/components/modals/useModal', () => ({
  useModal: () => ({
    openModal: ({ modalProps }: { modalProps: WorkoutTrackingModalProps }) => (mockForm = modalProps),
    closeModal: jest.fn(),
  }),
}));
jest.mock('@/components/dialogs/useDialog', () => ({ useDialog: () => ({ openToast: jest.fn() }) }));
jest.mock('@/platform/audio', () => require('../../sound/testAudio'));

const squat = (setHistories: CompletedExercise['setHistories'], source: Partial<CompletedExercise>): CompletedExercise => ({
  key: 'a.0',
  title: 'Squat',
  numberOfSets: setHistories.length,
  exerciseType: CircuitExerciseType.Reps,
  setHistories,
  ...source,
});

beforeEach(() => {
  I18n.locale = 'en-US';
  useSettingsStore.setState({ unitSystem: 'metric' });
});

test.each([
  ['metric', 11.25, 11.25, false],
  ['metric', 9.7, 9.69999981, false],
  ['metric', 11.26, 11.25, true],
  ['imperial', 11.25, 11.25, false],
  ['imperial', 11.25, 11.2, true],
] as const)('in %s units %d kg after a best of %d kg are a record: %s', (unitSystem, weight, best, isRecord) => {
  useSettingsStore.setState({ unitSystem });
  const date = '2026-01-05';
  const exerciseRecords = [
    { exerciseId: 'squat', maxScored: { scored: 12, weight: 0, date }, maxWeight: { scored: 8, weight: best, date } },
  ];
  useWorkoutStore.setState({ exerciseRecords, workoutHistoryId: 'history' });
  render(
    <CompletionModalExercise
      exerciseSummary={squat([{ weight, scored: 8 }], { exerciseId: 'squat' })}
      onChangeSetValues={jest.fn()}
    />,
  );
  expect(screen.queryByText('new PR!') !== null).toBe(isRecord);
});

test.each(['metric', 'imperial'] as const)('in %s units a correction leaves the rest as it was recorded', async (unitSystem) => {
  useSettingsStore.setState({ unitSystem });
  const requests = startTestServer({ UpdateSetHistories: () => ({ data: { updateSetHistories: [] } }) });
  const sets = [11.75, 9.69999981, 10].map((weight) => ({ weight, scored: 8 }));
  render(<CompletionModalExercise exerciseSummary={squat(sets, { exerciseHistoryId: 'mine' })} onChangeSetValues={jest.fn()} />);
  await userEvent.press(screen.getByText('Squat'));
  await act(async () => {
    mockForm.onSubmit(mockForm.initialValues.map((set, index) => (index === 0 ? { ...set, scored: '10' } : set)));
  });
  expect(requests[0].variables).toEqual({
    input: {
      exerciseHistoryId: 'mine',
      setHistories: [
        { weight: 11.75, scored: 10, position: 0 },
        { weight: 9.69999981, scored: 8, position: 1 },
        { weight: 10, scored: 8, position: 2 },
      ],
    },
  });
});
