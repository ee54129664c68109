import type { Customer } from '../../customers/Customer.ts';
import { perState } from '../../framework/perState.ts';
import { join } from './agent.ts';
import type { Conversation } from './Conversation.ts';

/** All chats of a state, the latest last. */
export const chatsOf = perState((): Conversation[] => []);

export const latestChatOf = (chats: Conversation[], customer: Customer) =>
  chats.findLast((chat) => chat.customer === customer);

/** What an agent does in the customer's latest chat. */
export type ChatChange = {
  joins?: boolean;
  isTyping?: boolean;
  says?: string;
  /** Offers these answers to what is said. */
  options?: string[];
  leaves?: boolean;
  /** Cuts the customer's line, which the app may open anew. */
  cutsLine?: boolean;
  /** So many messages more, from before the chat's first. */
  earlier?: number;
};

export function changeChat(chat: Conversation, change: ChatChange) {
  const { joins, isTyping, says, options, leaves, cutsLine, earlier } = change;
  if (cutsLine) for (const line of chat.lines) line.terminate();
  if (earlier) chat.addEarlier(earlier);
  if (joins) join(chat);
  if (isTyping) chat.add('AGENT', { kind: 'typing' });
  if (options) chat.add('AGENT', { kind: 'options', question: says ?? '', options });
  else if (says) chat.add('AGENT', { kind: 'text', text: says });
  if (leaves) chat.add('SYSTEM', { kind: 'ended' });
}
