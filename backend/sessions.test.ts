import type { Backend } from './backend';
import { newAccount } from './newAccount';
import { mailToken, redeemMailToken, renewSession, startSession } from './sessions';

const MINUTE = 60 * 1000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function oneAccount() {
  const account = newAccount({ email: 'lina@veza.test' });
  const data = { accounts: [account], sessions: [], mailTokens: [] };
  return { account, backend: { database: { data }, outbox: [] } as unknown as Backend };
}

test.each([
  [59, true],
  [61, false],
])('a mailed token that is %i minutes old opens the account: %s', (minutes, isGood) => {
  const { account, backend } = oneAccount();
  mailToken(backend, account, 'sign-in', 'token', { subject: '', text: '', link: '' });
  jest.advanceTimersByTime(minutes * MINUTE);
  expect(Boolean(redeemMailToken(backend.database.data, 'sign-in', 'token'))).toBe(isGood);
});

test('a refresh token serves again only while the answer may have been lost', () => {
  const { account, backend } = oneAccount();
  const { data } = backend.database;
  const { refreshToken } = startSession(data, account);
  expect(renewSession(data, refreshToken)).not.toBeNull();
  expect(renewSession(data, refreshToken)).not.toBeNull();
  jest.advanceTimersByTime(2 * MINUTE);
  expect(renewSession(data, refreshToken)).toBeNull();
});
