import type { StaticScreenProps } from '@react-navigation/native';
import { selectProfileUserPreferredNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_ID } from '@/domain/links/linkPatterns';
import { SUPPORT_CHAT_PRODUCT_TYPES } from '@/domain/supportChat/endpoints';
import { ChatOrchestrator } from './ChatOrchestrator';
import type { SupportChatRoutes } from './routes';

/** The chat of a customer who is signed in. Links may name no product, or one that there isn't. */
export function SupportChatProfileScreen({
  route: { params },
}: StaticScreenProps<SupportChatRoutes['SupportChat']>) {
  const { productType, productId } = params;
  return (
    <ChatOrchestrator
      {...params}
      productType={SUPPORT_CHAT_PRODUCT_TYPES.find((known) => known === productType) ?? 'DDA'}
      productId={productId === SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_ID ? undefined : productId}
      displayName={useAppSelector(selectProfileUserPreferredNameDisplay) || 'Customer'}
      isAnonymous={false}
    />
  );
}
