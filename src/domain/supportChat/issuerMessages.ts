import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  AgentAvailability,
  ChatSdkError,
  IssuerMessage,
  IssuerMessageEvent,
} from '@/platform/issuerChat/ChatSdk';
import type { ChatItem } from './ChatItem';
import { mergeChatItems, unescapeChatText } from './chatItems';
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

/** Whether a conversation is over. Any other report is of a line that comes back. */
export const is1002ConnectionDownError = ({ errorinfo }: ChatSdkError) =>
  String(errorinfo?.errorCode) === '1002' &&
  /connection is down \/ unavailable/i.test(errorinfo?.errorMessage ?? '');

type Chat = { items: ChatItem[]; banner?: ChatBanner };
type Texts = Pick<ChatParticipant, 'cc_agent_connected_message' | 'cc_agent_waiting_message'>;

/**
 * The chat after the messages given. The issuer's automatic message to those who wait isn't one of the
 * conversation's: it stands above it until an agent is there.
 */
export function hearMessages(chat: Chat, event: IssuerMessageEvent, texts: Texts): Chat {
  const { messages = [], fullConversation } = event;
  const holds = (text: string) => (message: IssuerMessage) =>
    message.content.toLowerCase().includes(text.toLowerCase());
  const isWaiting = holds(texts.cc_agent_waiting_message ?? WAITING);
  const said = messages.filter((message) => !isWaiting(message)).map(makeIssuerItem);
  // All of it comes again whenever the chat is rejoined.
  if (fullConversation) return { items: mergeChatItems([], said), banner: chat.banner };
  const waiting = messages.findLast(isWaiting);
  const hasJoined = messages.some(holds(texts.cc_agent_connected_message ?? AGENT_JOINED));
  const banner = hasJoined ? undefined : chat.banner;
  return {
    items: mergeChatItems(chat.items, said),
    banner: waiting ? makeBanner(unescapeChatText(waiting.content)) : banner,
  };
}
