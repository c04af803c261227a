import { useInterfaceStore } from './interface';

test('the loader stays for its minimum duration, closed or not', () => {
  jest.useFakeTimers();
  const isShown = () => {
    const { displayLoader, loaderResolved } = useInterfaceStore.getState();
    return displayLoader || !loaderResolved;
  };
  const close = useInterfaceStore.getState().openLoader({ message: 'One moment', minDuration: 2000 });
  close();
  expect(useInterfaceStore.getState().fullScreenLoaderMessage).toBeNull();
  jest.advanceTimersByTime(1999);
  expect(isShown()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(isShown()).toBe(false);
  jest.useRealTimers();
});
