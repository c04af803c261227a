import { LoginWithAppleDocument, RegisterWithAppleDocument } from '@/definitions/graphql/generated';
import { requestGraphQL } from '../graphql';
import { GraphQLErrorResponse } from '../GraphQLErrorResponse';
import { type AuthResult, readRegistrationFailure } from './authResult';
import { type CommonRegistrationArguments, getCommonRegistrationPayload } from './registrationPayload';

interface AppleCredentials {
  identityToken: string;
}

interface AppleRegistration extends AppleCredentials, CommonRegistrationArguments {
  familyName: string;
  givenName: string;
}

export async function loginWithApple({ identityToken }: AppleCredentials): Promise<AuthResult> {
  try {
    const answer = await requestGraphQL(LoginWithAppleDocument, { identityToken }, { withoutTokenRefresh: true });
    return { authTokens: answer.loginWithApple };
  } catch (error) {
    if (!(error instanceof GraphQLErrorResponse)) throw error;
    return error.matchesHTTPStatus(401) ? { wrongCredentials: true } : { genericError: true };
  }
}

export async function registerWithApple(registration: AppleRegistration): Promise<AuthResult> {
  const { identityToken, familyName, givenName, ...common } = registration;
  try {
    const answer = await requestGraphQL(
      RegisterWithAppleDocument,
      { identityToken, familyName, givenName, ...getCommonRegistrationPayload(common) },
      { withoutTokenRefresh: true },
    );
    return { authTokens: answer.registerWithApple };
  } catch (error) {
    return readRegistrationFailure(error);
  }
}
