import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import type {
  ChatProductType,
  InteractionState,
  PayLaterChatMessage,
  TranscriptItem,
} from '@/domain/supportChat/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import type { Clock } from '../../framework/Clock.ts';

type Role = 'CUSTOMER' | 'AGENT' | 'SYSTEM';

export type Content =
  | { kind: 'text'; text: string }
  | { kind: 'options'; question: string; options: string[] }
  | { kind: 'typing' }
  | { kind: 'action'; action: string; actionId: string; label: string; productId: string }
  | { kind: 'link'; link: string; linkType: string; label: string }
  | { kind: 'attachment'; attachmentId: string; state: string }
  | { kind: 'agent called' }
  | { kind: 'agent joined' }
  | { kind: 'ended' };

export type Entry = Content & { id: string; at: string; role: Role };

type Options = {
  clock: Clock;
  /** Absent for whoever isn't signed in. */
  customer?: Customer;
  productType?: ChatProductType;
  productId?: string;
  /** What the customer is called there. */
  displayName?: string;
};

const END_UNKNOWN_MS = 1000;

/** One chat, with all that was said in it. */
export class Conversation {
  id = randomUUID();
  participantToken = randomUUID();
  connectionToken = randomUUID();
  state: InteractionState = 'INITIALIZED';
  endIsKnownAt = 0;
  agentJoinedAt?: string;
  partnerInteractionId?: string;
  entries: Entry[] = [];
  /** The sockets through which the chat is followed. */
  lines = new Set<WebSocket>();
  customer: Customer | undefined;
  productType: ChatProductType | undefined;
  productId: string | undefined;
  displayName: string | undefined;
  #clock: Clock;
  #listeners = new Set<(entry: Entry) => void>();
  #sentTokens = new Set<string>();

  constructor({ clock, customer, productType, productId, displayName }: Options) {
    this.#clock = clock;
    this.customer = customer;
    this.productType = productType;
    this.productId = productId;
    this.displayName = displayName;
  }

  get isOpen() {
    return this.state !== 'DISCONNECTED';
  }

  /** The service where chats begin hears of an end a moment later. */
  get knownState(): InteractionState {
    return !this.isOpen && Date.now() < this.endIsKnownAt ? 'CONNECTED' : this.state;
  }

  add(role: Role, content: Content) {
    if (!this.isOpen) return;
    const at = new Date(this.#clock.now()).toISOString();
    if (content.kind === 'agent joined') this.agentJoinedAt = at;
    if (content.kind === 'ended') {
      this.state = 'DISCONNECTED';
      this.endIsKnownAt = Date.now() + END_UNKNOWN_MS;
    }
    const entry = { ...content, id: randomUUID(), at, role };
    if (content.kind !== 'typing') this.entries.push(entry);
    for (const tell of this.#listeners) tell(entry);
  }

  /** Whether the message is new: one whose answer got lost comes again with its token. */
  isFirst(token: string) {
    const isFirst = !this.#sentTokens.has(token);
    this.#sentTokens.add(token);
    return isFirst;
  }

  /** Puts messages before all others, as if the chat were a long one. */
  addEarlier(count: number) {
    const first = Date.parse(this.entries[0]?.at ?? new Date(this.#clock.now()).toISOString());
    const earlier = Array.from(
      { length: count },
      (_, index): Entry => ({
        kind: 'text',
        text: `Earlier message ${index + 1}`,
        id: randomUUID(),
        at: new Date(first - (count - index) * 60_000).toISOString(),
        role: index % 2 === 0 ? 'CUSTOMER' : 'AGENT',
      }),
    );
    this.entries.unshift(...earlier);
  }

  /** The latest entries, or those before a page: its token is the place of its first entry. */
  page(size: number, token?: string) {
    const end = token ? Number(token) : this.entries.length;
    const start = Math.max(0, end - size);
    return {
      entries: this.entries.slice(start, end),
      nextToken: start > 0 ? String(start) : undefined,
    };
  }

  /** Tells of what is said for as long as the socket is open. */
  follow(socket: WebSocket, listener: (entry: Entry) => void) {
    this.#listeners.add(listener);
    this.lines.add(socket);
    socket.on('close', () => {
      this.#listeners.delete(listener);
      this.lines.delete(socket);
    });
  }
}

const CONNECT = 'application/vnd.amazonaws.connect';

export function toTranscriptItem(entry: Entry, { displayName }: Conversation): TranscriptItem {
  const names = { AGENT: 'Maya', SYSTEM: 'SYSTEM_MESSAGE', CUSTOMER: displayName };
  const common = {
    Id: entry.id,
    AbsoluteTime: entry.at,
    ParticipantRole: entry.role,
    DisplayName: names[entry.role],
  };
  switch (entry.kind) {
    case 'text':
      return { ...common, Type: 'MESSAGE', ContentType: 'text/plain', Content: entry.text };
    case 'options':
      return {
        ...common,
        Type: 'MESSAGE',
        ContentType: `${CONNECT}.message.interactive`,
        Content: JSON.stringify({
          templateType: 'ListPicker',
          version: '1.0',
          data: {
            content: {
              title: entry.question,
              elements: entry.options.map((title) => ({ title })),
            },
          },
        }),
      };
    case 'typing':
      return { ...common, Type: 'EVENT', ContentType: `${CONNECT}.event.typing` };
    case 'ended':
      return { ...common, Type: 'EVENT', ContentType: `${CONNECT}.event.chat.ended` };
    default:
      return { ...common, Type: 'EVENT', ContentType: `${CONNECT}.event.participant.joined` };
  }
}

export function toPayLaterMessage(entry: Entry): PayLaterChatMessage {
  const common = { id: entry.id, created_at: entry.at, participant_role: entry.role };
  switch (entry.kind) {
    case 'text':
      return { ...common, type: 'MESSAGE', payload: { content: escapeHtml(entry.text) } };
    case 'options':
      return { ...common, type: 'MESSAGE', payload: { content: escapeHtml(entry.question) } };
    case 'action':
      return {
        ...common,
        type: 'ACTION',
        payload: {
          action_type: entry.action,
          action_id: entry.actionId,
          action_label: entry.label,
          product_id: entry.productId,
        },
      };
    case 'link':
      return {
        ...common,
        type: 'LINK_MESSAGE',
        payload: { link: entry.link, link_type: entry.linkType, label: entry.label },
      };
    case 'attachment':
      return {
        ...common,
        type: 'ATTACHMENT',
        payload: { attachment_id: entry.attachmentId, attachment_state: entry.state },
      };
    case 'typing':
      return { ...common, type: 'TYPING', payload: {} };
    case 'agent called':
      return { ...common, type: 'UPDATE_EVENT', payload: { update_type: 'ROUTED_TO_AGENT' } };
    case 'agent joined':
      return { ...common, type: 'UPDATE_EVENT', payload: { update_type: 'CONNECTED_TO_AGENT' } };
    case 'ended':
      return { ...common, type: 'UPDATE_EVENT', payload: { update_type: 'CHAT_ENDED' } };
  }
}

export const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll("'", '&#039;');
