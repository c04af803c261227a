import { getEnvironmentVariable } from '@/utils/envVars';

function originOf(address: string): string | undefined {
  try {
    return new URL(address, getEnvironmentVariable('API_DOMAIN')).origin;
  } catch {
    return undefined;
  }
}

/** The header that opens a member's own pictures; empty for every host but the backend, which alone may see the token. */
export function authorizationFor(address: string | undefined, accessToken: string | null): Record<string, string> {
  const isOwn = Boolean(address) && originOf(address!) === originOf('/');
  return isOwn && accessToken ? { Authorization: `Bearer ${accessToken}` } : {};
}
