import { secureStorage } from '../platform/secureStorage';
import type { AuthTokens } from './session';

const ACCESS_TOKEN_KEY = 'JWT_ACCESS_TOKEN';
const REFRESH_TOKEN_KEY = 'JWT_REFRESH_TOKEN';

export const readAccessToken = () => secureStorage.getItem(ACCESS_TOKEN_KEY);
export const readRefreshToken = () => secureStorage.getItem(REFRESH_TOKEN_KEY);

export async function saveTokens({ accessToken, refreshToken }: AuthTokens): Promise<void> {
  await secureStorage.setItem(ACCESS_TOKEN_KEY, accessToken);
  await secureStorage.setItem(REFRESH_TOKEN_KEY, refreshToken);
}

export async function removeTokens(): Promise<void> {
  await secureStorage.removeItem(ACCESS_TOKEN_KEY);
  await secureStorage.removeItem(REFRESH_TOKEN_KEY);
}

/** Takes over the tokens that an older version kept in the clear. */
export async function adoptPlainTokens(): Promise<void> {
  await secureStorage.adoptPlainItem(ACCESS_TOKEN_KEY);
  await secureStorage.adoptPlainItem(REFRESH_TOKEN_KEY);
}
