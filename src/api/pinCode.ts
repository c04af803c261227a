import { RemoveSelfUserPinCodeDocument, RequestUserPinCodeResetDocument } from '@/definitions/graphql/generated';
import { requestGraphQL } from './graphql';
import { GraphQLErrorResponse } from './GraphQLErrorResponse';

export async function requestResetPinCodeEmail(): Promise<void> {
  await requestGraphQL(RequestUserPinCodeResetDocument);
}

/** Removes the PIN with the code that was mailed to the member. Never fails. */
export async function removePinCode(resetPinCodeToken: string): Promise<'success' | 'invalid_token' | 'error'> {
  try {
    await requestGraphQL(RemoveSelfUserPinCodeDocument, { resetPinCodeToken });
    return 'success';
  } catch (error) {
    return error instanceof GraphQLErrorResponse && error.matchesHTTPStatus(400) ? 'invalid_token' : 'error';
  }
}
