import { useNavigation } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import { logFailure } from '@/core/logger/logFailure';
import { navigationRef } from '@/core/navigation/navigationRef';
import { vantuStore } from '@/core/store/vantuStore';
import { payLaterChatApi } from './payLaterChatApi';

const logger = baseLogger.extend('usePerformSupportAction');

const TRACK_NAME_PREFIXES: Record<string, string> = {
  REPORT_RETURN: 'PayLaterPerformSupportReturnAction',
  DISPUTE: 'PayLaterPerformSupportDisputeAction',
};

/** The lender's pages say that they lead here in the end. The app closes them itself. */
const RETURN_SCREEN = 'BLANK_SCREEN';

/** Opens the lender's page on which something is done about a purchase, in place of this screen. */
export function useSupportPage() {
  const navigation = useNavigation();
  const open = async (productId: string | undefined, action: string) => {
    if (!productId) throw new Error('Product ID is required');
    const request = { product_id: productId, action, return_screen: RETURN_SCREEN };
    const { url, redirect_url: redirectUrl } = await vantuStore.store
      .dispatch(payLaterChatApi.endpoints.performSupportAction.initiate(request))
      .unwrap();
    if (!navigation.isFocused()) return;
    const params = { url, redirectUrl, trackNamePrefix: TRACK_NAME_PREFIXES[action] ?? '' };
    // The page stands in another stack than the screen whose place it takes.
    navigation.goBack();
    navigationRef.navigate('WebView', { screen: 'PayLaterWebViewScreen', params });
  };
  return (...request: Parameters<typeof open>) =>
    open(...request).catch(logFailure(logger, 'Error performing support action'));
}
