import { randomUUID } from 'node:crypto';
import type {
  AgentAvailability,
  IssuerFrame,
  IssuerMessage,
  IssuerRequest,
} from '@/platform/issuerChat/ChatSdk';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { openGet } from '../../framework/route.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import type { Service } from '../../framework/service.ts';
import { answer, callIssuersAgent } from './agent.ts';
import { type Conversation, type Entry, escapeHtml } from './Conversation.ts';
import { chatsOf, latestChatOf } from './chats.ts';

/** What the issuer's side says by itself, word for word. */
export const AGENT_WAITING =
  'Thank you for your patience. We will connect you to an agent as soon as possible.';
export const AGENT_CONNECTED = 'You are now connected to a live associate.';

type Holder = { state: SandboxState; customer: Customer };

/** Whose tokens are whose. Sockets bring nothing else that tells. */
const holders = new Map<string, Holder>();

export function issueChatToken({ state, customer }: Holder) {
  const token = randomUUID();
  holders.set(token, { state, customer });
  return { token };
}

function toMessages(entry: Entry): IssuerMessage[] {
  const text =
    entry.kind === 'agent joined'
      ? AGENT_CONNECTED
      : entry.kind === 'text'
        ? entry.text
        : entry.kind === 'options' && entry.question;
  if (!text) return [];
  const sentBy = entry.role === 'CUSTOMER' ? 'Customer' : 'Agent';
  return [{ messageId: entry.id, createdOn: entry.at, sentBy, content: escapeHtml(text) }];
}

/** The card issuer's own chat service. */
export const cardIssuerChat: Service = {
  at: STAND_IN_PATHS.ISSUER_CHAT,
  routes: [
    openGet<AgentAvailability>('/availability', ({ headers }) => {
      const token = headers.get('authorization')?.replace('Bearer ', '') ?? '';
      if (!holders.has(token)) throw typeError(401, 'UNAUTHORIZED');
      return { agentAvailability: 'DIRECT', available: true };
    }),
  ],
  openSocket(socket) {
    const send = (frame: IssuerFrame) => socket.send(JSON.stringify(frame));
    let chat: Conversation | undefined;

    const connect = (request: Extract<IssuerRequest, { type: 'connect' }>) => {
      const holder = holders.get(request.authorizationToken);
      chat = holder && latestChatOf(chatsOf(holder.state), holder.customer);
      if (!chat?.isOpen || chat.productType !== 'CREDIT_CARD') {
        return send({ type: 'refused', code: 404, message: 'There is no such conversation' });
      }
      const conversationId = request.conversationId ?? randomUUID();
      send({ type: 'connected', conversationId });
      if (request.reConnectToExistingChat) {
        const messages = chat.entries.flatMap(toMessages);
        send({ type: 'messages', conversationId, fullConversation: true, messages });
      }
      chat.follow(socket, (entry) => {
        const isOver = entry.kind === 'ended';
        const messages = toMessages(entry);
        if (isOver) send({ type: 'messages', conversationId, actionType: 'AGENT_LEFT' });
        // The customer's app has listed what it sent.
        else if (messages.length > 0 && entry.role !== 'CUSTOMER') {
          send({ type: 'messages', conversationId, messages });
        }
      });
      if (!request.reConnectToExistingChat) callIssuersAgent(chat, AGENT_WAITING);
    };

    socket.on('message', (data) => {
      const request: IssuerRequest = JSON.parse(String(data));
      if (request.type === 'heartbeat') send({ type: 'heartbeat' });
      else if (request.type === 'connect') connect(request);
      else if (request.type === 'message' && chat) {
        chat.add('CUSTOMER', { kind: 'text', text: request.content });
        answer(chat, request.content);
      }
    });
  },
};
