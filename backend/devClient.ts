import type { DevelopmentSwitches } from './developmentSwitches';

export type DevClient = {
  [Name in keyof DevelopmentSwitches]: (
    ...input: Parameters<DevelopmentSwitches[Name]>
  ) => Promise<Awaited<ReturnType<DevelopmentSwitches[Name]>>>;
};

/** The development switches of a running backend: `await devClient(url).expireAccessTokens()`. */
export function devClient(url: string): DevClient {
  const call = (name: string) => async (input: unknown) => {
    const response = await fetch(`${url}/dev/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(input ?? {}),
    });
    if (!response.ok) throw new Error(`${name}: ${await response.text()}`);
    return response.json();
  };
  // `await` also reads `then` from this object. Without the exception, that would call a development switch named "then".
  return new Proxy({} as DevClient, { get: (_, name) => (name === 'then' ? undefined : call(String(name))) });
}
