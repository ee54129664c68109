import { useEffect, useEffectEvent, useRef } from 'react';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { type ToastOptions, useToast } from 'vantu-ui/organisms/toast/useToast';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { changeChat, getChat, selectSupportChat } from '@/domain/supportChat/supportChatSlice';
import './strings';

/** Tells a customer who is elsewhere in the app of a message, and of the chat's end. */
export function ChatToasts() {
  const { news, isOnScreen } = useAppSelector(selectSupportChat);
  const toast = useToast();
  const shown = useRef('');

  const tell = useEffectEvent((what: typeof news) => {
    if (!what) return;
    toast.close(shown.current);
    shown.current = toast.show({ ...COMMON, ...TOASTS[what] });
    // The next message is news again.
    changeChat({ news: undefined });
  });
  const close = useEffectEvent(() => toast.close(shown.current));
  useEffect(() => tell(news), [news]);
  useEffect(() => {
    if (isOnScreen) close();
  }, [isOnScreen]);
  return null;
}

function openChat() {
  const { participant } = getChat();
  if (!participant) return;
  const origin = 'ACCOUNT_SUPPORT';
  if (navigationRef.getRootState()?.routeNames.includes('Auth')) {
    return navigationRef.navigate('Auth', { screen: 'SupportChatAuth', params: { origin } });
  }
  const { product_id: productId, product_type: productType } = participant;
  const chat = { screen: 'SupportChat', params: { origin, productId, productType } } as const;
  navigationRef.navigate('App', { screen: 'Profile', params: chat });
}

const COMMON: Partial<ToastOptions> = {
  icon: <VANTUIcon name="AccountSupport" color="primaryA" testID="chat-toast-icon" />,
  closeOnNavigate: true,
};

const TOASTS = {
  message: {
    header: templateTs1('chatNewMessageToast'),
    rightIcon: <VANTUIcon name="GenericChevronRight" color="contentPrimary" />,
    autoHide: false,
    handleBeforeClose: openChat,
  },
  ended: { header: templateTs1('supportChatEndedToast') },
};
