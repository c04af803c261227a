import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { startTestServer } from '@/api/testServer';
import type { FoodJournal } from '../foodJournals';
import { entryValues, type FoodJournalFormValues, useFoodJournalForm } from './foodJournalForm';
import { useSubmit } from './useSubmit';

jest.mock('@/components/dialogs/useDialog', () => ({
  useDialog: () => ({ openLoader: jest.fn(), closeLoader: jest.fn(), openToast: jest.fn() }),
}));
jest.mock('../../UnsavedChangesGuard', () => ({ useLeaveWithoutQuestion: () => jest.fn() }));

test('a photo that she takes back after a lost answer leaves the entry', async () => {
  const entry = { id: 'lunch', date: '2026-05-01T12:00:00Z', note: '', pictures: [] as object[] } as FoodJournal;
  const Form = ({ children }: { children: ReactNode }) => (
    <FormProvider {...useForm<FoodJournalFormValues>({ defaultValues: entryValues(entry) })}>{children}</FormProvider>
  );
  const useScreen = () => ({ form: useFoodJournalForm(), submit: useSubmit(entry) });
  const { result } = renderHook(useScreen, { wrapper: Form });
  const saveWith = async (paths: string[]) => {
    result.current.form.setValue(
      'pictures',
      paths.map((path) => ({ path })),
    );
    await act(() => result.current.submit());
  };
  startTestServer({ UpdateFoodJournal: () => 'connection lost' });
  await saveWith(['soup.jpg']);

  const requests = startTestServer({ UpdateFoodJournal: () => ({ data: { updateFoodJournal: entry } }) });
  await saveWith([]);
  await saveWith([]);
  expect(requests.map(({ variables }) => variables?.updateFoodJournalFoodJournal)).toEqual([
    expect.objectContaining({ pictures: [] }),
    expect.not.objectContaining({ pictures: expect.anything() }),
  ]);
});
