import { DeviceEventEmitter } from 'react-native';

import { deviceFacts } from './deviceFacts';
import { onDisplaySizeChange } from './displaySize';

function tellDimensions(width: number, scale: number) {
  const display = { width, height: 2400, scale, fontScale: 1, densityDpi: 160 * scale };
  DeviceEventEmitter.emit('didUpdateDimensions', { windowPhysicalPixels: display, screenPhysicalPixels: display });
}

test('a display size counts as new once, also when it changed while the app was starting; a turned phone has the old one', () => {
  const early = jest.fn();
  const late = jest.fn();
  onDisplaySizeChange(early);
  tellDimensions(2400, deviceFacts.pixelsPerPoint);
  expect(early).not.toHaveBeenCalled();

  const larger = deviceFacts.pixelsPerPoint + 0.5;
  tellDimensions(1080, larger);
  onDisplaySizeChange(late);
  expect(late).toHaveBeenCalledTimes(1);
  tellDimensions(1060, larger);
  expect([early, late].map((listener) => listener.mock.calls.length)).toEqual([1, 1]);
});
