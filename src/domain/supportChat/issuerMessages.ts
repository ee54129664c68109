import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  AgentAvailability,
  ChatSdkError,
  IssuerMessage,
  IssuerMessageEvent,
} from '@/platform/issuerChat/ChatSdk';
import type { ChatItem } from './ChatItem';
import { isOwnMessage, isSameText, mergeChatItems, unescapeChatText } from './chatItems';
import type { ChatParticipant } from './endpoints';
import type { ChatBanner } from './supportChatSlice';
import './issuerStrings';

const WAITING = 'Thank you for your patience. We will connect you to an agent as soon as possible.';
const AGENT_JOINED = 'You are now connected to a live associate.';

export const makeIssuerItem = (message: IssuerMessage): ChatItem => ({
  id: message.messageId,
  type: 'message',
  side: message.sentBy.toLowerCase() === 'agent' ? 'left' : 'right',
  timestamp: message.createdOn,
  product: 'CreditCard',
  message: unescapeChatText(message.content),
});

const makeBanner = (subheader: string): ChatBanner => ({
  header: templateTs1('creditCardChatBannerTitle'),
  subheader,
});

/** How long an agent takes, as far as the issuer knows. */
export const AVAILABILITY_BANNERS = {
  DIRECT: makeBanner(templateTs1('creditCardChatBannerSubheaderDirect')),
  DELAY: makeBanner(templateTs1('creditCardChatBannerSubheaderDelayed')),
  EXTENDED_DELAY: makeBanner(templateTs1('creditCardChatBannerSubheaderExtendedDelay')),
  SYSTEM_OUTAGE: undefined,
};

export const isCreditCardChatAvailable = (availability?: AgentAvailability) =>
  availability?.available === true && availability.agentAvailability !== 'SYSTEM_OUTAGE';

/** Whether a conversation is over. Any other report is of a line that was lost. */
export const is1002ConnectionDownError = ({ errorinfo }: ChatSdkError) =>
  String(errorinfo?.errorCode) === '1002' &&
  /connection is down \/ unavailable/i.test(errorinfo?.errorMessage ?? '');

/** Whether the issuer refuses a conversation, and not only for now. */
export const isUnknownConversation = ({ errorinfo }: ChatSdkError) =>
  [401, 403, 404].includes(Number(errorinfo?.errorCode));

type Chat = { items: ChatItem[]; banner?: ChatBanner };
type Texts = Pick<ChatParticipant, 'cc_agent_connected_message' | 'cc_agent_waiting_message'>;

/**
 * The chat after the messages given, in the order in which they came: the device's clock, by which the
 * customer's own are timed, may be wrong. The issuer's automatic message to those who wait isn't one of the
 * conversation's: it stands above it until an agent is there.
 */
export function hearMessages(
  chat: Chat,
  event: IssuerMessageEvent,
  texts: Texts,
): Chat & { unheard: string[] } {
  const { messages = [], fullConversation } = event;
  const holds = (text: string) => (message: IssuerMessage) =>
    message.content.toLowerCase().includes(text.toLowerCase());
  const isWaiting = holds(texts.cc_agent_waiting_message || WAITING);
  const said = messages.filter((message) => !isWaiting(message)).map(makeIssuerItem);
  // All of it comes again whenever the chat is rejoined.
  if (fullConversation) {
    const unheard = findUnheard(chat.items, said);
    return {
      items: [...mergeChatItems([], said), ...unheard],
      banner: said.some(({ side }) => side === 'left') ? undefined : chat.banner,
      unheard: unheard.map(({ message }) => message),
    };
  }
  const waiting = messages.findLast(isWaiting);
  const hasJoined = messages.some(holds(texts.cc_agent_connected_message || AGENT_JOINED));
  const banner = hasJoined ? undefined : chat.banner;
  const known = new Set(chat.items.map(({ id }) => id));
  return {
    items: [...chat.items, ...said.filter(({ id }) => !known.has(id))],
    banner: waiting ? makeBanner(unescapeChatText(waiting.content)) : banner,
    unheard: [],
  };
}

/** What the customer wrote on a line that was dead already. The issuer has its own ids for what it got. */
function findUnheard(items: ChatItem[], said: ChatItem[]) {
  const heardIds = new Set(said.map(({ id }) => id));
  const knownIds = new Set(items.map(({ id }) => id));
  const newlyHeard = said.filter(isOwnMessage).filter(({ id }) => !knownIds.has(id));
  return items.filter(isOwnMessage).filter(({ id, message }) => {
    if (heardIds.has(id)) return false;
    const place = newlyHeard.findIndex((heard) => isSameText(heard.message, message));
    if (place !== -1) newlyHeard.splice(place, 1);
    return place === -1;
  });
}

/** What the customer wrote last may have gone out on a dead line, where the issuer can't be asked any more. */
export function doubtLatest(items: ChatItem[]): ChatItem[] {
  const answered = items.findLastIndex(({ side }) => side === 'left');
  return items.map((item, index) => (index > answered ? { ...item, isUnsure: true } : item));
}
