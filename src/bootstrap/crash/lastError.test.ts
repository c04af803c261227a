import type { UncaughtErrorHandler } from '@/platform/uncaughtErrors';
import { readLastError, setJSExceptionHandler } from './lastError';

let mockHandler: UncaughtErrorHandler;
const mockCloseApp = jest.fn();
jest.mock('@/platform/uncaughtErrors', () => ({
  wrapUncaughtErrorHandler: (wrap: (previous: UncaughtErrorHandler) => UncaughtErrorHandler) => {
    mockHandler = wrap(mockCloseApp);
  },
}));

test('an uncaught error closes the app after it is saved, or even if it can’t be written as JSON', async () => {
  setJSExceptionHandler();
  mockCloseApp.mockImplementationOnce(async () => expect(await readLastError()).toMatchObject({ message: 'no week' }));
  await mockHandler(new TypeError('no week'), true);

  const circular = new Error('no programme');
  circular.cause = circular;
  await mockHandler(circular, true);
  expect(mockCloseApp.mock.lastCall).toEqual([circular, true]);
});
