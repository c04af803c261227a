import axios, { type InternalAxiosRequestConfig } from 'axios';

import { logEvent } from '../utils/analytics';
import { describeFailure, getOperationName } from './describeRequest';
import { type Envelope, readEnvelope } from './readEnvelope';
import { session } from './session';
import { readAccessToken } from './tokens';

type Refused = { config: InternalAxiosRequestConfig; originalRequest: InternalAxiosRequestConfig };

/** The refresh that runs; every request refused meanwhile waits for it. */
let refresh: Promise<string> | undefined;

/** Gets new tokens once for all refused requests, then repeats each. */
export async function handle401({ config, originalRequest }: Refused): Promise<Envelope> {
  const token = (refresh ? undefined : await newerToken(config)) ?? (await refreshOnce(originalRequest));
  const sender = config.headers.get('X-User-ID');
  if (sender && sender !== session.userId()) throw new Error('The session of this request has ended.');
  config.headers.set('authorization', `Bearer ${token}`);
  // A plain client: a request that is refused again fails, and starts no second refresh.
  const { data } = await axios.request<Envelope>(config);
  return readEnvelope(data);
}

const carries = (config: InternalAxiosRequestConfig, token: string | null) =>
  config.headers.get('authorization') === `Bearer ${token}`;

/** An answer that comes late finds the tokens already refreshed. */
async function newerToken(config: InternalAxiosRequestConfig): Promise<string | undefined> {
  const token = await readAccessToken();
  return token && !carries(config, token) ? token : undefined;
}

function refreshOnce(request: InternalAxiosRequestConfig): Promise<string> {
  refresh ??= refreshToken(request).finally(() => {
    refresh = undefined;
  });
  return refresh;
}

async function refreshToken(request: InternalAxiosRequestConfig): Promise<string> {
  try {
    return (await session.refresh()).accessToken;
  } catch (error) {
    if (error instanceof Error && error.message === 'Network Error') {
      session.onConnectionLost();
    } else if (carries(request, await readAccessToken())) {
      // Else she has signed out herself meanwhile.
      await session.onRefused();
      void logEvent('401_user_logout', {
        ...describeFailure(error),
        graphqlOperation: getOperation(request),
      });
    }
    throw error;
  } finally {
    session.onRefreshEnded();
  }
}

function getOperation({ data }: InternalAxiosRequestConfig): string | undefined {
  if (typeof data !== 'string') return undefined;
  try {
    return getOperationName(JSON.parse(data).query);
  } catch {
    return undefined;
  }
}
