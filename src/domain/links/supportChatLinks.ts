import type { SupportChatFirstScreen } from '@/domain/supportChat/firstScreen';
import {
  SUPPORT_CHAT_DEEP_LINK_REGEX,
  SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_ID,
  SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_TYPE,
} from './linkPatterns';

/** The path of the chat that a link asks for, about a product if there is one. */
export function buildSupportChatPath(path: string, chat?: SupportChatFirstScreen): string | null {
  const segment = SUPPORT_CHAT_DEEP_LINK_REGEX.exec(path)?.[1];
  if (!segment) return null;
  if (chat && chat.screen !== 'SupportChat') {
    return `link/profile/${chat.screen.toLowerCase()}/${segment}`;
  }
  const {
    productType = SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_TYPE,
    productId = SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_ID,
  } = chat ?? {};
  return `link/profile/supportchat/${segment}/${productType}/${productId}`;
}
