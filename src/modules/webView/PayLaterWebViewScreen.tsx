import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { WebPageLayout } from '@/components/WebPageLayout';
import { baseLogger } from '@/core/logger/baseLogger';
import { isPartnerFinished } from './isPartnerFinished';
import type { WebViewRoutes } from './routes';

const logger = baseLogger.extend('Pay Later Web View');

/** A page of the lending partner, which says itself when the customer is done with it. */
export function PayLaterWebViewScreen({
  route,
  navigation,
}: NativeStackScreenProps<WebViewRoutes, 'PayLaterWebViewScreen'>) {
  const { url, redirectUrl } = route.params;

  const closeWhenFinished = (message: string) => {
    try {
      if (isPartnerFinished(message, redirectUrl)) navigation.goBack();
    } catch (error) {
      logger.error('PayLaterWebViewScreen - Error parsing webview message:', { error });
    }
  };

  return (
    <WebPageLayout
      url={url}
      testID="pay-later-web-view-screen"
      pageTestID="pay-later-web-view"
      hasStorage
      onMessage={closeWhenFinished}
    />
  );
}
