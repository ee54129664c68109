import { config } from '@/core/settings/config';

/** Topics of the in-house socket. */
export const AWS_CHAT_TOPIC = 'aws/chat';
export const AWS_SUBSCRIBE_TOPIC = 'aws/subscribe';
export const AWS_HEARTBEAT_TOPIC = 'aws/heartbeat';

/** The same of the pay-later socket. */
export const PAY_LATER_CHAT_TOPIC = 'chat';
export const PAY_LATER_SUBSCRIBE_TOPIC = 'subscribe';
export const PAY_LATER_HEARTBEAT_TOPIC = 'heartbeat';

export const HEARTBEAT_INTERVAL_MS = 10_000;
/** How long a chat stays open that the customer has left without ending it. */
export const OUT_OF_CHAT_TIMEOUT_MS = 15 * 60_000;

/** Found in the content types of in-house entries. */
export const TYPING_EVENT = 'application/vnd.amazonaws.connect.event.typing';
export const CHAT_ENDED_EVENT = 'vnd.amazonaws.connect.event.chat.ended';
export const INTERACTIVE_MESSAGE_EVENT = 'vnd.amazonaws.connect.message.interactive';
export const INTERACTIVE_LIST_PICKER_TYPE = 'ListPicker';

export const CHAT_TRANSCRIPT_RESULTS_PER_PAGE = 20;

/** A link that begins so stands for a page of the customer's own, whose address is asked for first. */
export const CHAT_GENERATE_URL = `https://${config.LINK_HOST}/generateUrl/`;

const toPhoneLink = (phone: string) => `tel:+1${phone.replace(/\D/g, '')}`;

export const SUPPORT_NUMBER_LINK = toPhoneLink(config.CUSTOMER_SUPPORT_PHONE);
export const CREDIT_CARD_OSN_PHONE_NUMBER = toPhoneLink(config.CREDIT_CARD_OSN_CS_PHONE_NUMBER);

/** Stored on the device: the chat in which the customer has asked for an agent. */
export const ALREADY_ASKED_FOR_AGENT_KEY = 'SUPPORT_CHAT_ALREADY_ASKED_FOR_AN_AGENT';
/** Stored on the device: the pay-later chat that has reached an agent. */
export const SUPPORT_PAY_LATER_CHAT_CONNECTED_TO_AGENT =
  'SUPPORT_PAY_LATER_CHAT_CONNECTED_TO_AGENT';
