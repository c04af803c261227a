import { fireEvent, render, screen } from '@testing-library/react-native';

import { updateUser } from '@/api/userProfile';
import { useAuthStore } from '@/store/modules/auth';
import { useOnboardingStore } from '@/store/modules/onboarding';
import { OnboardingBackButton } from './OnboardingBackButton';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: mockGoBack }) }));
jest.mock('@/api/userProfile', () => ({ updateUser: jest.fn(() => Promise.reject(new Error('offline'))) }));

beforeEach(() => {
  jest.clearAllMocks();
  useOnboardingStore.setState({ onboardingMatchingAnswers: { programGoal: 'strength' } });
});

const pressArrow = async (props: Parameters<typeof OnboardingBackButton>[0]) => {
  await render(<OnboardingBackButton {...props} />);
  await fireEvent.press(screen.getByTestId('onboarding-back-button'));
};
const storedAnswers = () => useOnboardingStore.getState().onboardingMatchingAnswers;

test('a member who leaves the first step keeps her answers, and the backend hears that she skipped', async () => {
  useAuthStore.setState({ connected: true });
  await pressArrow({ currentStep: 0 });
  expect(storedAnswers()).toEqual({ programGoal: 'strength', skipped: true });
  expect(updateUser).toHaveBeenCalledWith({ onboardingMatchingAnswers: '{"skipped":true}' });
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('a guest only leaves the screen', async () => {
  useAuthStore.setState({ connected: false });
  await pressArrow({ currentStep: 0 });
  expect(storedAnswers()).toEqual({ programGoal: 'strength' });
  expect(updateUser).not.toHaveBeenCalled();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test.each([2, undefined])('at step %s also a double tap goes one step back and the screen stays', async (currentStep) => {
  const goToPrevStep = jest.fn();
  await pressArrow({ currentStep, goToPrevStep });
  await fireEvent.press(screen.getByTestId('onboarding-back-button'));
  expect(goToPrevStep).toHaveBeenCalledTimes(1);
  expect(mockGoBack).not.toHaveBeenCalled();
});
