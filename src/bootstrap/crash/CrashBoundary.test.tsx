import { fireEvent, render, screen } from '@testing-library/react-native';

import { I18n } from '../../localisation/I18n';
import { restartApp } from '../../platform/restart';
import { captureException } from '../../utils/analytics';
import { CrashBoundary } from './CrashBoundary';

jest.mock('../../utils/analytics');
jest.mock('../../platform/restart', () => ({ restartApp: jest.fn(async () => undefined) }));

function Broken(): never {
  throw new Error('Nothing to draw with');
}

test('what cannot be drawn offers a restart and is reported', () => {
  I18n.locale = 'en-US';
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(
    <CrashBoundary>
      <Broken />
    </CrashBoundary>,
  );
  expect(captureException).toHaveBeenCalledWith(new Error('Nothing to draw with'), 'crash-boundary');
  fireEvent.press(screen.getByText('Restart the app'));
  expect(restartApp).toHaveBeenCalledTimes(1);
});
