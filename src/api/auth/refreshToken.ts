import { LoginWithRefreshTokenDocument } from '../../definitions/graphql/generated';
import { requestGraphQL } from '../graphql';
import type { AuthTokens } from '../session';
import { requireTokens } from './authResult';

export async function loginWithRefreshToken(refreshToken: string | null): Promise<AuthTokens> {
  if (!refreshToken) throw new Error('There is no refresh token.');
  const answer = await requestGraphQL(LoginWithRefreshTokenDocument, { refreshToken }, { guest: true });
  return requireTokens(answer?.refreshToken);
}
