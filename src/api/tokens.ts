import { secureStorage } from '@/platform/secureStorage';
import { createTurns } from '@/utils/turns';
import type { AuthTokens } from './session';

const ACCESS_TOKEN_KEY = 'JWT_ACCESS_TOKEN';
const REFRESH_TOKEN_KEY = 'JWT_REFRESH_TOKEN';

/** The two tokens belong together: one who reads or writes them waits for the one before. */
const inTurn = createTurns();

export const readAccessToken = () => inTurn(() => secureStorage.getItem(ACCESS_TOKEN_KEY));
export const readRefreshToken = () => inTurn(() => secureStorage.getItem(REFRESH_TOKEN_KEY));

export const saveTokens = ({ accessToken, refreshToken }: AuthTokens) =>
  inTurn(async () => {
    // In this order: an app that is closed in between can still renew its session.
    await secureStorage.setItem(REFRESH_TOKEN_KEY, refreshToken);
    await secureStorage.setItem(ACCESS_TOKEN_KEY, accessToken);
  });

export const removeAccessToken = () => inTurn(() => secureStorage.removeItem(ACCESS_TOKEN_KEY));

export const removeTokens = () =>
  inTurn(async () => {
    await secureStorage.removeItem(ACCESS_TOKEN_KEY);
    await secureStorage.removeItem(REFRESH_TOKEN_KEY);
  });

/** Takes over the tokens that an older version kept in the clear. */
export async function adoptPlainTokens(): Promise<void> {
  await secureStorage.adoptPlainItem(ACCESS_TOKEN_KEY);
  await secureStorage.adoptPlainItem(REFRESH_TOKEN_KEY);
}
