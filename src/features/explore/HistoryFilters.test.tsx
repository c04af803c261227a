import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { I18n } from '@/localisation/I18n';
import { WorkoutTypeFilters } from './exploreFilters';
import { HistoryFilters } from './HistoryFilters';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ setParams: jest.fn(), isFocused: () => true, goBack: jest.fn() }),
}));

jest.mock('@/components/pickers/DateTimePicker', () => ({ DateTimePicker: () => null }));

test('the history is narrowed to whole days, and freed by a reset', async () => {
  I18n.locale = 'en-US';
  const onConfirm = jest.fn();
  const initialFilters = {
    startDate: new Date(2026, 2, 3, 18, 30, 12),
    endDate: new Date(2026, 2, 5, 7, 5),
    workoutType: WorkoutTypeFilters.PROGRAM,
  };
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  await render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } }}>
      <HistoryFilters initialFilters={initialFilters} onConfirm={onConfirm} />
    </SafeAreaProvider>,
  );

  await fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirm).toHaveBeenLastCalledWith({
    startDate: new Date(2026, 2, 3, 0, 0, 0),
    endDate: new Date(2026, 2, 5, 23, 59, 59),
    workoutType: 'program',
  });

  await fireEvent.press(screen.getByText('Reset'));
  await fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirm).toHaveBeenLastCalledWith({ startDate: undefined, endDate: undefined, workoutType: 'all' });
});
