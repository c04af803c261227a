import { requestGraphQL } from '@/api/graphql';
import { ConnectionMethods, GetUserConnectionMethodsDocument, GetUserFirstNameDocument } from '@/definitions/graphql/generated';

export type SocialMethod = typeof ConnectionMethods.Apple | typeof ConnectionMethods.Google;

type KnownAccount =
  | { kind: 'email' | 'facebook' | 'unknown' }
  | { kind: 'claim'; firstName?: string }
  | { kind: 'social'; method: SocialMethod; firstName?: string };

const isSocial = (method: string): method is SocialMethod =>
  method === ConnectionMethods.Apple || method === ConnectionMethods.Google;

/** Only a greeting depends on it. */
async function findFirstName(email: string): Promise<string | undefined> {
  try {
    const { userFirstName } = await requestGraphQL(GetUserFirstNameDocument, { email });
    return userFirstName?.firstName || undefined;
  } catch {
    return undefined;
  }
}

/** How the owner of an address signs in. */
export async function lookUpAccount(email: string): Promise<KnownAccount> {
  const answer = await requestGraphQL(GetUserConnectionMethodsDocument, { email });
  const methods: string[] = answer?.userConnectionMethods?.connectionMethods ?? [];
  if (methods.includes(ConnectionMethods.Email)) return { kind: 'email' };
  if (methods.includes(ConnectionMethods.Claimable)) return { kind: 'claim', firstName: await findFirstName(email) };
  const method = methods.find(isSocial);
  if (method) return { kind: 'social', method, firstName: await findFirstName(email) };
  // A way to sign in that the app no longer offers.
  return { kind: methods.includes('FACEBOOK') ? 'facebook' : 'unknown' };
}
