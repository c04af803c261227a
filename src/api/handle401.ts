import axios, { AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';

import { logEvent } from '@/utils/analytics';
import { now } from '@/utils/clock';
import { describeFailure, getOperationName } from './describeRequest';
import { GraphQLErrorResponse } from './GraphQLErrorResponse';
import { currentSession, type MemberSession } from './memberSession';
import { type Envelope, readEnvelope } from './readEnvelope';
import { session } from './session';
import { readAccessToken } from './tokens';

type Refused = { config: InternalAxiosRequestConfig; originalRequest: InternalAxiosRequestConfig };

/** What is going on to renew a member's session. */
interface Renewal {
  /** The refresh that runs; every request refused meanwhile waits for it. */
  newToken?: Promise<string>;
  /** The refused requests, until each has its answer. */
  repeats: Set<Promise<Envelope>>;
  /** When the latest new token came. */
  renewedAt?: number;
}
const renewals = new WeakMap<MemberSession, Renewal>();

function renewalOf(sender: MemberSession): Renewal {
  const renewal = renewals.get(sender) ?? { repeats: new Set() };
  renewals.set(sender, renewal);
  return renewal;
}

/** Gets new tokens once for all refused requests, then repeats each. */
export function handle401({ config, originalRequest }: Refused): Promise<Envelope> {
  const sender = config.sender ?? currentSession();
  const { repeats } = renewalOf(sender);
  const answer = repeatWithNewToken(config, originalRequest, sender);
  repeats.add(answer);
  const forget = () => repeats.delete(answer);
  answer.then(forget, forget);
  return answer;
}

async function repeatWithNewToken(
  config: InternalAxiosRequestConfig,
  originalRequest: InternalAxiosRequestConfig,
  sender: MemberSession,
): Promise<Envelope> {
  const token = await renewToken(originalRequest, sender);
  config.headers.set('authorization', `Bearer ${token}`);
  // A plain client: a request that is refused again fails, and starts no second refresh.
  const { data } = await axios.request<Envelope>(config);
  sender.check();
  return readEnvelope(data);
}

async function renewToken(refused: InternalAxiosRequestConfig, sender: MemberSession): Promise<string> {
  const isRenewing = Boolean(renewalOf(sender).newToken);
  const token = (isRenewing ? undefined : await newerToken(refused)) ?? (await refreshOnce(refused, sender));
  sender.check();
  return token;
}

/** Phones and browsers tell of a failed picture in words of their own, but all name the status. */
const REFUSED = /\bstatus(?: code)?:? 401\b/;
/** No token expires as soon as this; in milliseconds. */
const SHORTEST_LIFE = 60_000;

/** Pictures go past the clients. Answers a newer token if one has failed for want of it. */
export async function renewForPicture(
  failure: string,
  headers: Record<string, string>,
  sender = currentSession(),
): Promise<string | undefined> {
  const request = { headers: new AxiosHeaders(headers) };
  if (!request.headers.has('authorization') || !REFUSED.test(failure)) return undefined;
  // What a new token doesn't open is closed to the next one, too: a page of such pictures would ask for one after the other.
  const isNew = Math.abs(now() - (renewalOf(sender).renewedAt ?? 0)) < SHORTEST_LIFE;
  return isNew ? newerToken(request) : renewToken(request, sender);
}

const carries = (config: InternalAxiosRequestConfig, token: string | null) =>
  config.headers.get('authorization') === `Bearer ${token}`;

/** An answer that comes late finds the tokens already refreshed. */
async function newerToken(config: InternalAxiosRequestConfig): Promise<string | undefined> {
  const token = await readAccessToken();
  return token && !carries(config, token) ? token : undefined;
}

function refreshOnce(request: InternalAxiosRequestConfig, sender: MemberSession): Promise<string> {
  const renewal = renewalOf(sender);
  renewal.newToken ??= refreshToken(request, sender).finally(() => {
    renewal.newToken = undefined;
  });
  return renewal.newToken;
}

async function refreshToken(request: InternalAxiosRequestConfig, sender: MemberSession): Promise<string> {
  try {
    sender.check();
    const { accessToken } = await session.refresh();
    renewalOf(sender).renewedAt = now();
    // What she was about to change goes first: a profile fetched before would undo it.
    void Promise.allSettled(renewalOf(sender).repeats).then(() => sender.isCurrent && session.onRenewed());
    return accessToken;
  } catch (error) {
    // Who has left meanwhile hears nothing, nor does whoever came after her.
    if (!sender.isCurrent) throw error;
    await answerFailedRefresh(error, request);
    throw error;
  }
}

/** Only the backend itself ends a session: a busy gateway or a hotel's sign-in page is a lost connection. */
async function answerFailedRefresh(error: unknown, request: InternalAxiosRequestConfig): Promise<void> {
  if (!(error instanceof GraphQLErrorResponse)) return session.onConnectionLost();
  await session.onRefused();
  void logEvent('401_user_logout', { ...describeFailure(error), graphqlOperation: getOperation(request) });
}

function getOperation({ data }: InternalAxiosRequestConfig): string | undefined {
  if (typeof data !== 'string') return undefined;
  try {
    return getOperationName(JSON.parse(data).query);
  } catch {
    return undefined;
  }
}
