import { LoginWithGoogleDocument, RegisterWithGoogleDocument } from '@/definitions/graphql/generated';
import { requestGraphQL } from '../graphql';
import { type AuthResult, readLoginFailure, readRegistrationFailure } from './authResult';
import { type CommonRegistrationArguments, getCommonRegistrationPayload } from './registrationPayload';

interface GoogleCredentials {
  idToken: string;
}

export async function loginWithGoogle({ idToken }: GoogleCredentials): Promise<AuthResult> {
  try {
    const answer = await requestGraphQL(LoginWithGoogleDocument, { idToken }, { withoutTokenRefresh: true });
    return { authTokens: answer.loginWithGoogle };
  } catch (error) {
    return readLoginFailure(error, 'google');
  }
}

export async function registerWithGoogle(registration: GoogleCredentials & CommonRegistrationArguments): Promise<AuthResult> {
  const { idToken, ...common } = registration;
  try {
    const answer = await requestGraphQL(
      RegisterWithGoogleDocument,
      { idToken, ...getCommonRegistrationPayload(common) },
      { withoutTokenRefresh: true },
    );
    return { authTokens: answer.registerWithGoogle };
  } catch (error) {
    return readRegistrationFailure(error);
  }
}
