import {
  SUPPORT_CHAT_DEEP_LINK_REGEX,
  SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_ID,
  SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_TYPE,
} from './linkPatterns';

type Chat = { screen?: string; productType?: string; productId?: string };

/** The path of the chat that a link asks for, about a product if there is one. */
export function buildSupportChatPath(path: string, chat: Chat = {}): string | null {
  const segment = SUPPORT_CHAT_DEEP_LINK_REGEX.exec(path)?.[1];
  if (!segment) return null;
  if (chat.screen === 'SupportChatSelectionPage') {
    return `link/profile/supportchatselectionpage/${segment}`;
  }
  const {
    productType = SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_TYPE,
    productId = SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_ID,
  } = chat;
  return `link/profile/supportchat/${segment}/${productType}/${productId}`;
}
