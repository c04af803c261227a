import { useInterfaceStore } from '@/store/modules/interface';
import { underLoader } from './underLoader';

const state = () => useInterfaceStore.getState();
const lead = jest.fn();

function begin(options?: Parameters<typeof underLoader>[1]) {
  let finish!: () => void;
  let fail!: () => void;
  const work = new Promise<() => void>((resolve, reject) => {
    finish = () => resolve(lead);
    fail = () => reject(new Error('offline'));
  });
  return { finish, fail, end: underLoader(() => work, options) };
}

beforeEach(() => {
  lead.mockClear();
  state().clearFlashToasts();
});

test('what she has waited for leads on; what she has left ends unseen, also under the next loader', async () => {
  const left = begin();
  state().dismissLoader();
  const awaited = begin();
  left.finish();
  expect(await left.end).toBe(true);
  expect(lead).not.toHaveBeenCalled();
  expect(state().displayLoader).toBe(true);

  awaited.finish();
  await awaited.end;
  expect(lead).toHaveBeenCalledTimes(1);
  expect(state().displayLoader).toBe(false);
});

test('nothing that ends meanwhile frees her before the wait is over', async () => {
  const [work, other] = [begin(), begin()];
  other.fail();
  await other.end;
  expect(state().displayLoader).toBe(true);
  work.finish();
  await work.end;
  expect(state().displayLoader).toBe(false);
});

test.each([
  ['waited for', false, undefined, 1],
  ['left', true, undefined, 0],
  ['left, though it was to change something', true, { isChange: true }, 1],
])('a failure of what she has %s', async (_what, isLeft, options, toasts) => {
  const work = begin(options);
  if (isLeft) state().dismissLoader();
  work.fail();
  expect(await work.end).toBe(false);
  expect(state().flashToasts).toHaveLength(toasts);
});
