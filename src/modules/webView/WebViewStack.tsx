import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { WebPageLayout } from '@/components/WebPageLayout';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { makeStack } from '@/core/navigation/makeStack';
import { PayLaterWebViewScreen } from './PayLaterWebViewScreen';
import type { WebViewRoutes } from './routes';

const WebViewScreen = ({ route }: NativeStackScreenProps<WebViewRoutes, 'WebViewScreen'>) => (
  <WebPageLayout url={route.params.url} testID="web-view-screen" pageTestID="web-view" />
);

/** Pages of the web that show inside the app. */
export const WebViewStack = makeStack<WebViewRoutes>(
  {
    WebViewScreen: { screen: WebViewScreen, options: { presentation: 'containedModal' } },
    PayLaterWebViewScreen: {
      screen: PayLaterWebViewScreen,
      options: { animation: 'slide_from_bottom' },
    },
  },
  { screenOptions: { header: closeButtonHeader } },
);
