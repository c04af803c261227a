import { DevSettings, Linking } from 'react-native';

import { links } from './links';
import { restartApp } from './restart';

test('the link that launched the app opens at its first start only, whatever the phone still tells after a restart', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('veza://programs');
  jest.spyOn(DevSettings, 'reload').mockImplementation(() => undefined);
  expect(await links.launchLink()).toBe('veza://programs');
  await restartApp();
  expect(await links.launchLink()).toBeNull();
  // The next launch.
  expect(await links.launchLink()).toBe('veza://programs');
});
