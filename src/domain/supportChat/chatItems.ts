import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getBackEndTime } from '@/core/time/backEndTime';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { createUuid } from '@/platform/createUuid';
import type { ChatItem } from './ChatItem';
import {
  CHAT_ENDED_EVENT,
  INTERACTIVE_LIST_PICKER_TYPE,
  INTERACTIVE_MESSAGE_EVENT,
} from './constants';
import type { PayLaterChatMessage, TranscriptItem } from './endpoints';
import './strings';

export const chatLogger = baseLogger.extend('Support chat');

export const getChatItemSide = (role?: string): ChatItem['side'] =>
  role === 'CUSTOMER' ? 'right' : 'left';

/** What a question's answers stand behind it by, and ahead of whatever follows. */
const OPTIONS_TIMESTAMP_DELAY_MS = 1;

/** The contact centre's own form of messages that are more than text. */
type InteractiveMessage = {
  templateType?: string;
  data?: { content?: { title?: string; subtitle?: string; elements?: { title: string }[] } };
};

export const makeEndMarkItem = (
  id = createUuid(),
  timestamp = new Date().toISOString(),
): ChatItem => ({ id, side: 'left', type: 'end-mark', timestamp });

/** What an in-house entry shows as, which may be nothing. */
export function makeTranscriptItems(item: TranscriptItem): ChatItem[] {
  const { Id, Type, ContentType, Content = '', ParticipantRole, AbsoluteTime } = item;
  if (Type === 'EVENT' && ContentType.includes(CHAT_ENDED_EVENT)) {
    return [makeEndMarkItem(Id, AbsoluteTime)];
  }
  if (Type !== 'MESSAGE') return [];
  const isAgent = ParticipantRole === 'AGENT';
  const common = {
    id: Id,
    side: getChatItemSide(ParticipantRole),
    timestamp: AbsoluteTime,
    // The assistant has a name, too, which isn't for customers to read.
    author: isAgent ? item.DisplayName : undefined,
    isAgent,
  };
  if (!ContentType.includes(INTERACTIVE_MESSAGE_EVENT)) {
    return Content ? [{ ...common, type: 'message', message: Content }] : [];
  }
  return makeInteractiveItems(common, Content);
}

function makeInteractiveItems(
  common: Pick<ChatItem, 'id' | 'side' | 'timestamp' | 'author' | 'isAgent'>,
  content: string,
): ChatItem[] {
  const { templateType, data }: InteractiveMessage = JSON.parse(content);
  const { title, subtitle, elements = [] } = data?.content ?? {};
  const question = [title, subtitle].filter(Boolean).join('\n');
  const items: ChatItem[] = question ? [{ ...common, type: 'message', message: question }] : [];
  if (templateType !== INTERACTIVE_LIST_PICKER_TYPE) return items;
  const afterQuestion = Date.parse(common.timestamp) + OPTIONS_TIMESTAMP_DELAY_MS;
  items.push({
    ...common,
    // An id of its own: of two items with one id, the list keeps the first.
    id: `${common.id}-options`,
    type: 'option',
    options: elements.map((element) => ({ title: element.title, id: createUuid() })),
    timestamp: new Date(afterQuestion).toISOString(),
  });
  return items;
}

/** Angle brackets go, so that no markup is left of a text. */
export const unescapeChatText = (text: string) =>
  text
    .replaceAll('&amp;', '&')
    .replace(/&[lg]t;/g, '')
    .replaceAll('&quot;', '"')
    .replaceAll('&#039;', "'");

/** Whether two texts were one before a service took signs and blanks out of it. */
export const isSameText = (one: string, other: string) => toBareText(one) === toBareText(other);

const toBareText = (text: string) => unescapeChatText(text).replace(/[<>\s]/g, '');

export const isOwnMessage = (item: ChatItem): item is Extract<ChatItem, { type: 'message' }> =>
  item.type === 'message' && item.side === 'right';

const ATTACHMENT_TEXTS = new Map([
  ['UPLOADED', templateTs1('supportChatAttachmentUploaded')],
  ['FAILED', templateTs1('supportChatAttachmentFailed')],
  ['QUARANTINE', templateTs1('supportChatAttachmentQuarantine')],
]);

export const LONGEST_UPLOAD_MS = 2 * ONE_MIN_IN_MS;

/** Whoever left the app while a photo was being sent has sent none, and nobody tells the service. */
const isGivenUp = (state: string, announcedAt: string) =>
  state === 'IN_PROGRESS' &&
  (getBackEndTime() ?? 0) - Date.parse(announcedAt) > 2 * LONGEST_UPLOAD_MS;

/** Updates are known by what they tell: their type may have any name. */
export const getPayLaterUpdate = ({ payload }: PayLaterChatMessage) =>
  payload && 'update_type' in payload ? payload.update_type : undefined;

/** The same of an entry of the pay-later chat. */
export function makePayLaterItems(message: PayLaterChatMessage): ChatItem[] {
  const { id, type, participant_role, created_at: timestamp, payload } = message;
  if (getPayLaterUpdate(message) === 'CHAT_ENDED') return [makeEndMarkItem(id, timestamp)];
  const common = {
    id,
    side: getChatItemSide(participant_role),
    timestamp,
    isAgent: participant_role === 'AGENT',
    product: 'Loans',
  } as const;
  switch (type) {
    case 'MESSAGE':
      return [{ ...common, type: 'message', message: unescapeChatText(payload.content) }];
    case 'ACTION':
      return [
        {
          ...common,
          type: 'action',
          message: payload.action_label,
          action: payload.action_type,
          actionId: payload.action_id,
          productId: payload.product_id,
        },
      ];
    case 'LINK_MESSAGE':
      return [
        {
          ...common,
          type: 'link',
          message: payload.label,
          link: payload.link,
          linkType: payload.link_type,
        },
      ];
    case 'ATTACHMENT': {
      const { attachment_id: attachmentId, attachment_state: state } = payload;
      const attachmentState = isGivenUp(state, timestamp) ? 'FAILED' : state;
      const canTryAgain = attachmentState === 'FAILED' || attachmentState === 'QUARANTINE';
      return [
        {
          ...common,
          type: 'attachment',
          attachmentId,
          attachmentState,
          messageText:
            ATTACHMENT_TEXTS.get(attachmentState) ?? templateTs1('supportChatAttachmentInProgress'),
          messageLinkText: canTryAgain ? templateTs1('supportChatAttachmentTryAgain') : undefined,
        },
      ];
    }
    default:
      return [];
  }
}

/**
 * Both lists as one, the oldest first, each item once. Of items with one time, those already listed come
 * first: a chat is read from top to bottom.
 */
export function mergeChatItems(items: ChatItem[], added: ChatItem[]): ChatItem[] {
  const known = new Set(items.map(({ id }) => id));
  const merged = [...items];
  for (const item of added) {
    if (known.has(item.id)) continue;
    known.add(item.id);
    const time = Date.parse(item.timestamp);
    const next = merged.findIndex(({ timestamp }) => Date.parse(timestamp) > time);
    merged.splice(next === -1 ? merged.length : next, 0, item);
  }
  return merged;
}

/** Entries that can't be read are left out, and the others still shown. */
export function makeItemsOf<Entry>(entries: Entry[], make: (entry: Entry) => ChatItem[]) {
  return entries.flatMap((entry) => {
    try {
      return make(entry);
    } catch (error) {
      chatLogger.error('Unreadable chat entry', { error });
      return [];
    }
  });
}
