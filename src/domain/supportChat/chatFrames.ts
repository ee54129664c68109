import type { ChatItem } from './ChatItem';
import { chatLogger, getPayLaterUpdate, makePayLaterItems, makeTranscriptItems } from './chatItems';
import {
  AWS_SUBSCRIBE_TOPIC,
  CHAT_ENDED_EVENT,
  PAY_LATER_CHAT_TOPIC,
  PAY_LATER_SUBSCRIBE_TOPIC,
  TYPING_EVENT,
} from './constants';
import type { PayLaterChatMessage, TranscriptItem } from './endpoints';

/** What a frame of a chat's socket tells, whoever runs the chat. */
export type ChatNews =
  | { type: 'subscribed' }
  /** The back end wants no chat. */
  | { type: 'refused' }
  | { type: 'typing'; role?: string }
  | { type: 'items'; items: ChatItem[]; role?: string }
  | { type: 'agent-called' }
  | { type: 'agent-joined' }
  | { type: 'ended'; id: string; logText: string };

/** Frames that can't be read tell nothing. */
export function readInHouseFrame(text: string): ChatNews | undefined {
  try {
    const { topic, content } = JSON.parse(text);
    if (topic === AWS_SUBSCRIBE_TOPIC) return { type: 'subscribed' };
    if (typeof content !== 'string') return undefined;
    const item: TranscriptItem = JSON.parse(content);
    const { Id, Type, ContentType = '', ParticipantRole: role } = item;
    if (Type === 'MESSAGE') return { type: 'items', items: makeTranscriptItems(item), role };
    if (Type !== 'EVENT') return undefined;
    if (ContentType.includes(CHAT_ENDED_EVENT)) {
      return { type: 'ended', id: Id, logText: 'Amazon Connect message: Chat ended' };
    }
    return ContentType.includes(TYPING_EVENT) ? { type: 'typing', role } : undefined;
  } catch {
    return undefined;
  }
}

/** How the pay-later socket says, outside any topic, that it has failed or takes no chat. */
const ERRORS = ['Internal server error', 'Forbidden'];

export function readPayLaterFrame(text: string): ChatNews | undefined {
  try {
    const { topic, message, content } = JSON.parse(text);
    if (ERRORS.includes(message)) {
      chatLogger.error(`PayLater: ${message}`);
      return { type: 'refused' };
    }
    if (topic === PAY_LATER_SUBSCRIBE_TOPIC) {
      if (content?.status === 'success') return { type: 'subscribed' };
      chatLogger.error('PayLater: Subscribe failed event message');
      return { type: 'refused' };
    }
    return topic === PAY_LATER_CHAT_TOPIC ? readPayLaterMessage(content) : undefined;
  } catch (error) {
    chatLogger.error('Error handling PayLater message', { error });
    return undefined;
  }
}

function readPayLaterMessage(message: PayLaterChatMessage): ChatNews | undefined {
  const { id, type, participant_role: role, payload } = message;
  if (type === 'TYPING') return { type: 'typing', role };
  if (type === 'ATTACHMENT') {
    const { attachment_id: attachmentId, attachment_state: state } = payload;
    chatLogger.info('Attachment event', { attachmentId, state });
  }
  switch (getPayLaterUpdate(message)) {
    case undefined:
      return { type: 'items', items: makePayLaterItems(message), role };
    case 'CHAT_ENDED':
      return { type: 'ended', id, logText: 'PayLater message: Chat ended' };
    case 'ROUTED_TO_AGENT':
      return { type: 'agent-called' };
    case 'CONNECTED_TO_AGENT':
      return { type: 'agent-joined' };
  }
}
