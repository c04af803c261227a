import { type Infer, oneOf, read } from '@/platform/schema';
import { GraphQLErrorResponse } from '../GraphQLErrorResponse';
import type { AuthTokens } from '../session';

const loginMethod = oneOf('email', 'google', 'apple', 'facebook');
export type LoginMethod = Infer<typeof loginMethod>;

/** One of these is set: the tokens, or why there are none. */
export interface AuthResult {
  authTokens?: AuthTokens;
  wrongCredentials?: true;
  /** How this account signs in, when it is not the way that was tried, and one that the app knows. */
  correctLoginMethod?: LoginMethod;
  alreadyRegistered?: true;
  genericError?: true;
}

/** A sign-in's refusal; the backend may name the method that the account was made with. */
export function readLoginFailure(error: unknown, triedMethod: LoginMethod): AuthResult {
  const firstError = error instanceof GraphQLErrorResponse ? error.data[0] : undefined;
  const method = firstError?.extensions?.exception?.response?.knownLoginMethod;
  if (!method || method === triedMethod) return { genericError: true };
  return { wrongCredentials: true, correctLoginMethod: read(loginMethod, method) };
}

/** A registration's refusal; a lost connection answers like any other failure. */
export function readRegistrationFailure(error: unknown): AuthResult {
  const isKnown = error instanceof GraphQLErrorResponse && error.matchesHTTPStatus(409);
  return isKnown ? { alreadyRegistered: true } : { genericError: true };
}

export function requireTokens(tokens: Partial<AuthTokens> | null | undefined): AuthTokens {
  if (!tokens?.accessToken || !tokens.refreshToken) throw new Error();
  return { accessToken: tokens.accessToken, refreshToken: tokens.refreshToken };
}
