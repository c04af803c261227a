import { act, renderHook } from '@testing-library/react-native';

import { useLiveCount } from './useLiveCount';

async function open(firstFilters: string) {
  const asked = new Map<string, { resolve: (count: number | null) => void; reject: () => void }>();
  const count = (filters: string) => new Promise<number | null>((resolve, reject) => asked.set(filters, { resolve, reject }));
  const { result, rerender } = await renderHook(({ filters }: { filters: string }) => useLiveCount(filters, count), {
    initialProps: { filters: firstFilters },
  });
  return {
    choose: (filters: string) => rerender({ filters }),
    answer: (filters: string, number: number | null) => act(async () => asked.get(filters)!.resolve(number)),
    fail: (filters: string) => act(async () => asked.get(filters)!.reject()),
    reset: () => act(async () => result.current.hideCount()),
    shown: () => `${result.current.resultsCount}${result.current.isResultsCountLoading ? '…' : ''}`,
  };
}

test('shows the answer to the latest selection, whichever arrives last', async () => {
  const sheet = await open('beginner');
  await sheet.choose('beginner, short');
  await sheet.answer('beginner', 9);
  expect(sheet.shown()).toBe('null…');
  await sheet.answer('beginner, short', 4);
  expect(sheet.shown()).toBe('4');

  await sheet.choose('trainer');
  await sheet.reset();
  await sheet.choose('');
  await sheet.answer('', null);
  await sheet.answer('trainer', 2);
  expect(sheet.shown()).toBe('null');
});

test('after a failed count the earlier number returns', async () => {
  const sheet = await open('a');
  await sheet.answer('a', 7);
  await sheet.choose('b');
  expect(sheet.shown()).toBe('7…');
  await sheet.fail('b');
  expect(sheet.shown()).toBe('7');
  await sheet.choose('c');
  await sheet.answer('c', 3);
  expect(sheet.shown()).toBe('3');
});
