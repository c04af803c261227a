import { renderHook, waitFor } from '@testing-library/react-native';
import * as SecureStore from 'expo-secure-store';

import { startTestServer } from '@/api/testServer';
import { testMember } from '@/store/testMember';
import { usePinCodeVisit } from './usePinCodeVisit';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));

test('a phone that refuses to tell her PIN doesn’t lock her out: the backend knows it', async () => {
  jest.mocked(SecureStore.getItemAsync).mockRejectedValue(new Error('The phone refuses.'));
  const credentials = { ...testMember.credentials, pinCode: '2580' };
  startTestServer({ GetSelfUser: () => ({ data: { selfUser: { ...testMember, credentials } } }) });
  const { result } = renderHook(() => usePinCodeVisit({}));
  await waitFor(() => expect(result.current.status).toBe('enter'));
});
