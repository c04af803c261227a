import { HttpError } from './http/body';

type Json = Record<string, unknown>;

const DAY_MS = 24 * 60 * 60 * 1000;

/** Refuses the message, as the service would, and tells the developer why: the app itself drops refused messages. */
function check(isRight: unknown, rule: string): asserts isRight {
  if (isRight) return;
  console.error(`[backend] An outside service would refuse this message: ${rule}`);
  throw new HttpError(400, rule);
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads the events or profile changes that the app sends to Mixpanel, and checks them by its documentation. */
export function readMixpanelMessages(path: string, contentType: string | undefined, text: string): Json[] {
  check(contentType === 'application/x-www-form-urlencoded', 'Mixpanel takes a form.');
  const messages: unknown = JSON.parse(new URLSearchParams(text).get('data') ?? 'null');
  check(Array.isArray(messages) && messages.length > 0 && messages.length <= 2000, 'The field "data" is a list of up to 2000.');
  for (const message of messages) {
    check(isRecord(message), 'Each message is a record.');
    if (path === '/track') checkEvent(message);
    else if (path === '/engage') checkProfileChange(message);
    else check(false, `There is no address ${path}.`);
  }
  return messages as Json[];
}

function checkEvent({ event, properties }: Json): void {
  check(isText(event) && isRecord(properties), 'An event has a name and properties.');
  const { token, time, distinct_id, $insert_id, $device_id, $user_id } = properties;
  check(isText(token), 'An event names its project.');
  check(typeof time === 'number' && Math.abs(Date.now() - time) < 5 * DAY_MS, 'An event is at most five days old.');
  check(/^[\w-]{1,36}$/.test(String($insert_id)), 'An event has an id of up to 36 letters and digits.');
  check(isText($device_id), 'An event names its phone.');
  check(distinct_id === ($user_id ?? `$device:${$device_id}`), 'An event belongs to a member, or else to a phone.');
  check(Object.keys(properties).length < 255, 'An event has fewer than 255 properties.');
}

function checkProfileChange({ $token, $distinct_id, $set }: Json): void {
  check(isText($token) && isText($distinct_id) && isRecord($set), 'A change names its project, its member and what it sets.');
  check(!$distinct_id.startsWith('$device:'), 'Guests have no profile.');
}

const HEXADECIMAL_ID = /^[0-9a-f]{32}$/;

/** Reads an error report that the app sends to Sentry, and checks it by its documentation. */
export function readSentryReport(path: string, parameters: URLSearchParams, text: string): Json {
  check(/^\/api\/\d+\/envelope\/$/.test(path), 'A report is sent to the envelopes of a project.');
  check(HEXADECIMAL_ID.test(parameters.get('sentry_key') ?? ''), 'The address contains the public key.');
  check(parameters.get('sentry_version') === '7', 'The address names version 7 of the protocol.');

  const [header, item, event] = text.split('\n').map((line) => JSON.parse(line) as Json);
  check(item.type === 'event' && isRecord(event), 'An envelope holds its header, the header of an event, and the event.');
  check(HEXADECIMAL_ID.test(String(event.event_id)) && event.event_id === header.event_id, 'Header and event have the same id.');
  check(!Number.isNaN(Date.parse(String(header.sent_at))), 'The header tells when the envelope was sent.');
  check(
    typeof event.timestamp === 'number' && event.timestamp * 1000 < Date.now() + DAY_MS,
    'The time of an event is in seconds.',
  );
  check(event.platform === 'javascript' && isText(event.release) && isText(event.environment), 'An event names its release.');

  const { values } = event.exception as { values: { type: string; stacktrace: { frames: Json[] } }[] };
  for (const { type, stacktrace } of values) {
    check(isText(type) && stacktrace.frames.length > 0, 'An exception has a type and a stack.');
    for (const { filename, lineno, colno } of stacktrace.frames) {
      check(String(filename).startsWith('app:///') && Number(lineno) > 0 && Number(colno) > 0, 'A call has a file and a place.');
    }
  }
  return event;
}
