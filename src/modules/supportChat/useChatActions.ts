import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Linking } from 'react-native';
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useOpenLink } from '@/core/links/useOpenLink';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChatItem } from '@/domain/supportChat/ChatItem';
import { chatLogger } from '@/domain/supportChat/chatItems';
import { rememberAgent } from '@/domain/supportChat/chatLife';
import { CHAT_GENERATE_URL } from '@/domain/supportChat/constants';
import { payLaterChatApi } from '@/domain/supportChat/payLaterChatApi';
import { getChat } from '@/domain/supportChat/supportChatSlice';
import { useSupportPage } from '@/domain/supportChat/useSupportPage';
import './strings';

const { escalateToAgent, generateChatUrl } = payLaterChatApi.endpoints;

type Action = Extract<ChatItem, { type: 'action' }>;
type Link = Extract<ChatItem, { type: 'link' }>;

/** Carries out what buttons and links in a chat are for. One that fails leaves the chat as it was. */
export function useChatActions() {
  const navigation = useNavigation();
  const toast = useToast();
  const openSupportPage = useSupportPage();
  const openLink = useOpenLink({ webviewTrackNamePrefix: 'GenerateDispute' });
  const [isBusy, setIsBusy] = useState(false);

  const doOnce = async (work: () => Promise<void>, onFailure: (error: unknown) => void) => {
    setIsBusy(true);
    try {
      await work();
    } catch (error) {
      onFailure(error);
    }
    setIsBusy(false);
  };

  const escalate = async ({ actionId: action_id }: Action) => {
    const interaction_id = getChat().participant?.contact_id;
    if (!interaction_id) throw new Error('Contact ID is not available');
    await vantuStore.store
      .dispatch(escalateToAgent.initiate({ interaction_id, action_id }))
      .unwrap();
    await rememberAgent();
  };

  const openGeneratedPage = async () => {
    const user_id = selectUserId(vantuStore.store.getState());
    const interaction_id = getChat().participant?.contact_id;
    if (!user_id || !interaction_id) throw new Error('User id or contact id is missing');
    const { widget_url } = await vantuStore.store
      .dispatch(generateChatUrl.initiate({ user_id, interaction_id }))
      .unwrap();
    if (!widget_url) throw new Error('Generate chat url failed');
    if (navigation.isFocused()) openLink(widget_url);
  };

  return {
    isBusy,

    pressAction: (item: Action) =>
      doOnce(
        async () => {
          if (item.action === 'ROUTE_TO_AGENT_REQUESTED') await escalate(item);
          else if (item.action === 'FETCH_WEBVIEW_URL')
            await openSupportPage(item.productId, item.actionId);
        },
        (error) => {
          chatLogger.error('Error handling chat message action', { error });
          toast.show({
            header: templateTs1('supportChatActionFailedHeader'),
            subheader: templateTs1('supportChatActionFailedSubheader'),
            isFailure: true,
          });
        },
      ),

    pressLink({ link: url, linkType, product }: Link) {
      if (linkType === 'DEEPLINK') openLink(url);
      if (linkType === 'WEBVIEW') {
        const screen = product === 'Loans' ? 'PayLaterWebViewScreen' : 'WebViewScreen';
        navigation.navigate('WebView', { screen, params: { url, trackNamePrefix: 'SupportChat' } });
      }
      if (linkType === 'EXTERNAL_BROWSER' && isWebAddress(url)) {
        Linking.openURL(url).catch((error) =>
          chatLogger.error('Error opening URL in external browser', { error }),
        );
      }
    },

    /** A link within a text. */
    openTextLink(link: string) {
      if (/^(?:tel|mailto):/i.test(link)) return void Linking.openURL(link).catch(() => {});
      if (!link.startsWith(CHAT_GENERATE_URL)) return openLink(link);
      return doOnce(openGeneratedPage, (error) => {
        baseLogger.error('Error generating chat url', { error });
        toast.show({
          header: templateTs1('supportChatGenerateURLErrorHeader'),
          subheader: templateTs1('supportChatGenerateURLErrorSubheader'),
          isFailure: true,
        });
      });
    },
  };
}
