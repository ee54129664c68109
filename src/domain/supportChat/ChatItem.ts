import type { ChatProduct } from './chatTypes';

/** Something that a chat lists, whoever runs it. */
export type ChatItem = {
  id: string;
  /** "right" is the customer's own. */
  side: 'left' | 'right';
  /** ISO date-time; orders the list. */
  timestamp: string;
  /** Which agent wrote it, where the back end names them. */
  author?: string;
  /** Written by a person, not by an assistant. */
  isAgent?: boolean;
  /** Nobody knows whether the other side got it. */
  isUnsure?: boolean;
  /** In-house items have none. */
  product?: ChatProduct;
} & (
  | { type: 'message'; message: string }
  | { type: 'typing' }
  /** Answers to pick one of. */
  | { type: 'option'; options: { id: string; title: string }[] }
  | { type: 'action'; message: string; action: string; actionId: string; productId: string }
  | { type: 'link'; message: string; link: string; linkType: string }
  | {
      type: 'attachment';
      attachmentId: string;
      attachmentState: string;
      messageText: string;
      messageLinkText?: string;
    }
  /** Nothing follows it. */
  | { type: 'end-mark' }
);
