import type { Content, Conversation } from './Conversation.ts';

const THINKS_MS = 300;
const TYPES_MS = 700;
const AGENT_JOINS_MS = 1200;
const ISSUERS_AGENT_JOINS_MS = 4000;

const TALK_TO_AGENT = 'Talk to an agent';
const THATS_ALL = 'That’s all, thanks';

const nameOf = ({ customer }: Conversation) =>
  customer?.profile.preferred_name ?? customer?.profile.first_name ?? 'there';

const after = (ms: number, work: () => void) => setTimeout(work, ms).unref();

/** Lets somebody type for a moment before they say it. */
function say(chat: Conversation, ...contents: Content[]) {
  const role = chat.agentJoinedAt ? 'AGENT' : 'SYSTEM';
  after(THINKS_MS, () => chat.add(role, { kind: 'typing' }));
  after(THINKS_MS + TYPES_MS, () => {
    for (const content of contents) chat.add(role, content);
  });
}

const text = (words: string): Content => ({ kind: 'text', text: words });

export function greet(chat: Conversation, isPayLater: boolean) {
  const hello = `Hi ${nameOf(chat)}, I’m Tamlo’s assistant. Tell me what happened, or ask for an agent: they usually join within 2 minutes.`;
  chat.add('SYSTEM', text(hello));
  if (!isPayLater) {
    const options = ['A payment', 'My card', TALK_TO_AGENT];
    chat.add('SYSTEM', { kind: 'options', question: 'What is it about?', options });
    return;
  }
  const productId = chat.productId ?? '';
  const action = (type: string, actionId: string, label: string) =>
    chat.add('SYSTEM', { kind: 'action', action: type, actionId, label, productId });
  if (productId) {
    action('FETCH_WEBVIEW_URL', 'REPORT_RETURN', 'Report a return');
    action('FETCH_WEBVIEW_URL', 'DISPUTE', 'Report a problem with a purchase');
  }
  action('ROUTE_TO_AGENT_REQUESTED', 'agent', TALK_TO_AGENT);
}

/** Answers what the customer wrote, the way the words ask for. */
export function answer(chat: Conversation, words: string) {
  if (/that.s all|bye/i.test(words)) {
    say(chat, text('Glad I could help. Take care!'), { kind: 'ended' });
  } else if (chat.agentJoinedAt) {
    say(chat, text('Thank you, I’m looking into it.'));
  } else if (/agent/i.test(words)) {
    callAgent(chat);
  } else {
    const question = 'I’ve noted that for the team. Would you like to talk to an agent about it?';
    say(chat, { kind: 'options', question, options: [TALK_TO_AGENT, THATS_ALL] });
  }
}

export function callAgent(chat: Conversation) {
  const wait =
    'An agent will join in about 2 minutes. You can keep using the app, and we’ll let you know.';
  chat.add('SYSTEM', text(wait));
  chat.add('SYSTEM', { kind: 'agent called' });
  after(AGENT_JOINS_MS, () => join(chat));
}

/** The card issuer has no assistant: whoever writes there waits for an agent. */
export function callIssuersAgent(chat: Conversation, words: string) {
  chat.add('SYSTEM', text(words));
  after(ISSUERS_AGENT_JOINS_MS, () => join(chat));
}

export function join(chat: Conversation) {
  if (chat.agentJoinedAt) return;
  chat.add('SYSTEM', { kind: 'agent joined' });
  const firm = chat.productType === 'CREDIT_CARD' ? 'your card’s bank' : 'Tamlo';
  chat.add('AGENT', text(`Hi ${nameOf(chat)}, this is Maya from ${firm}. How can I help?`));
}
