import type { ChatItem } from './ChatItem';
import type { ChatParticipant } from './endpoints';
import type { SupportChatState } from './supportChatSlice';

export type ChatLine = {
  /** Told whether the chat is over as well, or only this line. */
  close: (isChatOver: boolean) => void;
};

export type LineRequest = {
  participant: ChatParticipant;
  /** An earlier line was lost. */
  isAgain: boolean;
  /** What the customer wants to talk about, where the place they come from says so. */
  reason?: string;
  onLost: (why: string) => void;
};

export type ChatPage = { items: ChatItem[]; nextPageToken?: string };
/** Gives the newest page without a token. The first one is what a customer finds who comes to the chat. */
export type ReadPage = (page: { token?: string; isFirst?: boolean }) => Promise<ChatPage>;

/** What differs between those who answer: our own people, the lender's and the card issuer's. */
export type ChatService = {
  /** Gives nothing when the chat has ended meanwhile. */
  open: (request: LineRequest) => Promise<ChatLine | undefined>;
  /** A text with the key of an earlier one is the same message. */
  send: (text: string, key: string) => Promise<void>;
  /** Absent where nobody wants to know. */
  tellTyping?: () => Promise<unknown>;
  /** Absent where a line brings all that was said. */
  readPage?: ReadPage;
  /** Ends a chat that was connected, for everybody. Done once a next one can begin. */
  end: (chat: SupportChatState) => Promise<unknown>;
  /** Whether a chat that the customer has left stays open for as long as its agents like. */
  isLeftOpen?: boolean;
};
