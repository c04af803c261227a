import { startTestServer } from '@/api/testServer';
import * as os from '@/utils/os';
import { lookUpAccount } from './lookUpAccount';

jest.mock('@/utils/os', () => ({ __esModule: true, ...jest.requireActual('@/utils/os') }));

test.each([
  ['Android', ['APPLE', 'GOOGLE'], 'GOOGLE'],
  ['an iPhone', ['APPLE', 'GOOGLE'], 'APPLE'],
  ['Android', ['APPLE'], 'APPLE'],
])('on %s, an account with %j is led to %s', async (system, connectionMethods, method) => {
  const phone = jest.replaceProperty(os, 'isAndroid', system === 'Android');
  startTestServer({
    GetUserConnectionMethods: () => ({ data: { userConnectionMethods: { connectionMethods } } }),
    GetUserFirstName: () => ({ data: { userFirstName: { firstName: 'Mei' } } }),
  });
  const account = await lookUpAccount('mei@veza.test');
  phone.restore();
  expect(account).toEqual({ kind: 'social', method, firstName: 'Mei' });
});
