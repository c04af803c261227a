import { renderHook, waitFor } from '@testing-library/react-native';
import * as SecureStore from 'expo-secure-store';

import { startTestServer } from '@/api/testServer';
import { testMember } from '@/store/testMember';
import { readPinCodeInKeychain, resetPinCodeInKeychain, setPinCodeInKeychain } from '@/utils/pinCode';
import { usePinCodeVisit } from './usePinCodeVisit';

const mockNavigation = { isFocused: () => true, goBack: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('@/components/dialogs/useDialog', () => ({ useDialog: () => ({ openToast: jest.fn() }) }));

afterEach(resetPinCodeInKeychain);

test('who disables a PIN that is gone already is not asked for a new one', async () => {
  startTestServer({ GetSelfUser: () => ({ data: { selfUser: testMember } }) });
  const { result } = renderHook(() => usePinCodeVisit({ mode: 'disable' }));
  await waitFor(() => expect(mockNavigation.goBack).toHaveBeenCalled());
  expect(result.current.status).toBeUndefined();
});

test('a PIN that she has changed on another phone opens this one, too', async () => {
  await setPinCodeInKeychain('1111');
  const credentials = { ...testMember.credentials, pinCode: '2580' };
  startTestServer({ GetSelfUser: () => ({ data: { selfUser: { ...testMember, credentials } } }) });
  const { result } = renderHook(() => usePinCodeVisit({}));
  await waitFor(() => expect(result.current.status).toBe('enter'));
  await waitFor(async () => expect(await readPinCodeInKeychain()).toBe('2580'));
});

test('a phone that refuses to tell her PIN doesn’t lock her out: the backend knows it', async () => {
  jest.mocked(SecureStore.getItemAsync).mockRejectedValue(new Error('The phone refuses.'));
  const credentials = { ...testMember.credentials, pinCode: '2580' };
  startTestServer({ GetSelfUser: () => ({ data: { selfUser: { ...testMember, credentials } } }) });
  const { result } = renderHook(() => usePinCodeVisit({}));
  await waitFor(() => expect(result.current.status).toBe('enter'));
});
