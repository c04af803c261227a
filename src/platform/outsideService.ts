import { type ServiceName, accessToService } from './serviceAccess';

type Json = Record<string, unknown>;

/** Speaks JSON with one outside service. A service without an address is off: nothing is sent, nothing comes. */
export function outsideService(name: ServiceName) {
  const { address, key } = accessToService(name);
  const isOn = address !== '';

  async function call(path: string, init: RequestInit): Promise<Json> {
    if (!isOn) return {};
    const headers = { 'Content-Type': 'application/json', ...(key && { 'X-Service-Key': key }) };
    const response = await fetch(path ? `${address}/${path}` : address, { ...init, headers });
    if (!response.ok) throw new Error(`${name} answered ${response.status}`);
    return response.json();
  }
  const send = (path: string, body: Json) => call(path, { method: 'POST', body: JSON.stringify(body) });

  return {
    isOn,
    read: (path = '') => call(path, { method: 'GET' }),
    send,
    /** For what nobody waits for: a lost message is no reason to disturb anyone. */
    tell: (path: string, body: Json) => void send(path, body).catch(() => undefined),
  };
}
