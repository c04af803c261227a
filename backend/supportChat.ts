import type { Backend } from './backend';

type Message = { id: string; from: 'user' | 'team'; text: string; at: string };
type Conversation = { messages: Message[]; language: string };
/** What the app sends. A member is identified by her chat token, a guest by her device. */
type Call = { device?: string; token?: string; text?: string; languageOverride?: string };

/** Language of a conversation until the app sends the member's own. */
const INITIAL_LANGUAGE = 'zh-TW';

const ANSWERS: Record<string, string> = {
  en: 'Thanks for your message! We are on it and answer here within a few hours.',
  'zh-TW': '謝謝妳的訊息！我們已經收到，幾個小時內會在這裡回覆妳。',
};

/** The conversations of each running backend, by the member's token or the guest's device. */
const conversations = new WeakMap<Backend, Map<string, Conversation>>();

/** Stands in for the support team: answers the first message of a conversation at once, and no later one. */
export function answerSupportChat(backend: Backend, path: string, call: Call) {
  const conversation = findOrStartConversation(backend, call);
  const { messages } = conversation;
  const add = (from: Message['from'], text: string) =>
    messages.push({ id: String(messages.length + 1), from, text, at: new Date().toISOString() });

  if (call.languageOverride) conversation.language = call.languageOverride;
  if (path === '/messages' && call.text) {
    add('user', call.text);
    if (!messages.some(({ from }) => from === 'team')) add('team', ANSWERS[conversation.language] ?? ANSWERS.en);
  }
  // Nothing is ever unread, because the team's answer arrives in the response to the member's own message.
  return { messages, unread: 0 };
}

function findOrStartConversation(backend: Backend, { token, device = '' }: Call): Conversation {
  const ofBackend = conversations.get(backend) ?? new Map<string, Conversation>();
  conversations.set(backend, ofBackend);
  const key = token ?? device;
  const conversation = ofBackend.get(key) ?? { messages: [], language: INITIAL_LANGUAGE };
  ofBackend.set(key, conversation);
  return conversation;
}
