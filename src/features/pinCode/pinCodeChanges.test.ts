import { startTestServer } from '@/api/testServer';
import { testMember } from '@/store/testMember';
import { readPinCodeInKeychain } from '@/utils/pinCode';
import { savePinCode } from './pinCodeChanges';

test('of two PINs chosen quickly the phone keeps the one that the backend keeps', async () => {
  let atBackend: unknown;
  startTestServer({
    async UpdateSelfUser({ variables }) {
      atBackend = (variables?.credentials as { pinCode: string }).pinCode;
      // The first answer takes its time.
      if (atBackend === '1234') await new Promise((resolve) => setTimeout(resolve, 20));
      return { data: { updateSelfUser: testMember } };
    },
  });
  await Promise.all([savePinCode('1234'), savePinCode('2580')]);
  expect([atBackend, await readPinCodeInKeychain()]).toEqual(['2580', '2580']);
});
