import { Accelerometer } from 'expo-sensors';

import { heldOrientation } from './heldOrientation';

const mockIsLandscape = jest.fn();
jest.mock('expo', () => ({ requireOptionalNativeModule: () => ({ isLandscape: () => mockIsLandscape() }) }));
jest.mock('expo-sensors', () => ({ Accelerometer: { setUpdateInterval: jest.fn(), addListener: jest.fn() } }));

const UPRIGHT = { x: 0.1, y: -0.98 };
const FLAT = { x: 0, y: 0.1 };
const ON_ITS_SIDE = { x: 0.97, y: 0.2 };

test.each([
  ['a phone', false, ['portrait', 'landscape']],
  ['a tablet that is made to lie', true, ['landscape', 'portrait']],
])('%s is held as gravity pulls at it', (_, isNaturallyLandscape, expected) => {
  mockIsLandscape.mockReturnValue(isNaturallyLandscape);
  const listener = jest.fn();
  heldOrientation.onChange(listener);
  const feel = jest.mocked(Accelerometer.addListener).mock.lastCall![0];
  for (const pull of [UPRIGHT, FLAT, UPRIGHT, ON_ITS_SIDE]) feel({ ...pull, z: 0, timestamp: 0 });
  expect(listener.mock.calls.flat()).toEqual(expected);
});
