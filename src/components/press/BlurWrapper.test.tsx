import { act, render } from '@testing-library/react-native';
import { BlurView } from 'expo-blur';

import type { AppActivity } from '@/platform/appState';
import { BlurWrapper } from './BlurWrapper';

let mockMove: (state: AppActivity) => void;
jest.mock('@/utils/os', () => ({ isIOS: true }));
jest.mock('@/platform/appState', () => ({ appState: { onChange: (listener: typeof mockMove) => (mockMove = listener) } }));
jest.mock('expo-blur', () => ({ BlurView: jest.fn(() => null) }));

test.each([5, 50])('a blur of %d is drawn anew after each return, and looks as before', (blurAmount) => {
  render(<BlurWrapper blurAmount={blurAmount} />);
  const strengthNow = () => jest.mocked(BlurView).mock.lastCall![0].intensity!;
  const strengths = [strengthNow()];
  while (strengths.length < 3) {
    act(() => mockMove('background'));
    act(() => mockMove('active'));
    const [last] = strengths;
    strengths.unshift(strengthNow());
    expect(strengths[0]).not.toBe(last);
    expect(strengths[0]).toBeCloseTo(last, 1);
    expect(strengths[0]).toBeLessThanOrEqual(100);
  }
});
