import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { I18n } from '@/localisation/I18n';
import { useSettingsStore } from '@/store/modules/userSettings';
import { holdClock, play, session, setNamed, warmCircuits } from '../../session/testSession';
import { ImmersiveWorkoutContext, type ImmersiveWorkoutContextValue } from '../context/immersiveWorkoutContext';
import { TrackingOverlay } from './TrackingOverlay';

holdClock();
beforeEach(() => {
  I18n.locale = 'en-US';
});

function openForm() {
  const setIsWorkoutTrackingOverlayVisible = jest.fn();
  const layers = { isWorkoutTrackingOverlayVisible: true, setIsWorkoutTrackingOverlayVisible };
  const { unmount } = render(
    <ImmersiveWorkoutContext value={layers as unknown as ImmersiveWorkoutContextValue}>
      <TrackingOverlay />
    </ImmersiveWorkoutContext>,
  );
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  return { type, close: unmount, shown: () => ['reps', 'lbs'].map((label) => screen.getByLabelText(label).props.value) };
}

test('each keystroke is kept, in kilograms, and the form shows it again', async () => {
  await play(warmCircuits, { mode: 'immersive' });
  useSettingsStore.setState({ unitSystem: 'imperial' });
  act(() => session().uncompleteSet(setNamed('A1'), { shouldCompleteAllPreviousSets: true }));
  const form = openForm();
  expect(form.shown()).toEqual(['10', '']);
  form.type('lbs', '20,5');
  expect(setNamed('A1').history.weight).toBeCloseTo(20.5 / 2.2046, 9);
  form.close();
  expect(openForm().shown()).toEqual(['10', '20.5']);
});
