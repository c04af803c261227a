import { ClaimAccountDocument } from '../../definitions/graphql/generated';
import { requestGraphQL } from '../graphql';
import type { AuthResult } from './authResult';
import type { EmailCredentials } from './email';

/** Gives a first password to an account that was made without one. */
export async function claimAccount({ email, password }: EmailCredentials): Promise<AuthResult> {
  try {
    const answer = await requestGraphQL(
      ClaimAccountDocument,
      { input: { email, password } },
      { withoutTokenRefresh: true },
    );
    return { authTokens: answer.claimAccount };
  } catch {
    return { genericError: true };
  }
}
