import { read, record } from './schema';
import { type ServiceName, accessToService } from './serviceAccess';

/** Nobody waits longer for a service that is only beside the point. */
const ANSWER_TIMEOUT = 10_000;

type Json = Record<string, unknown>;

/** Speaks JSON with one outside service. A service without an address is off: nothing is sent, nothing comes. */
export function outsideService(name: ServiceName) {
  const { address, key } = accessToService(name);
  const isOn = address !== '';

  async function call(path: string, init: RequestInit): Promise<Json> {
    if (!isOn) return {};
    const headers = { 'Content-Type': 'application/json', ...(key && { 'X-Service-Key': key }) };
    const request = new AbortController();
    const timer = setTimeout(() => request.abort(), ANSWER_TIMEOUT);
    try {
      const response = await fetch(path ? `${address}/${path}` : address, { ...init, headers, signal: request.signal });
      if (!response.ok) throw new Error(`${name} answered ${response.status}`);
      const answer = read(record, await response.json());
      if (!answer) throw new Error(`${name} answered something else`);
      return answer;
    } finally {
      clearTimeout(timer);
    }
  }
  const send = (path: string, body: Json) => call(path, { method: 'POST', body: JSON.stringify(body) });

  return {
    isOn,
    read: (path = '') => call(path, { method: 'GET' }),
    send,
    /** For what nobody waits for: it lets the screen be drawn first, and a lost message is no reason to disturb anyone. */
    tell: (path: string, body: Json) => void setTimeout(() => void send(path, body).catch(() => undefined)),
  };
}
