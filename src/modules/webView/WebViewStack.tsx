import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { WebPageLayout } from '@/components/WebPageLayout';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { PayLaterWebViewScreen } from './PayLaterWebViewScreen';
import type { WebViewRoutes } from './routes';

const Stack = createNativeStackNavigator<WebViewRoutes>();

/** Pages of the web that show inside the app. */
export const WebViewStack = () => (
  <Stack.Navigator initialRouteName="WebViewScreen" screenOptions={{ header: closeButtonHeader }}>
    <Stack.Screen
      name="WebViewScreen"
      component={WebViewScreen}
      options={{ presentation: 'containedModal' }}
    />
    <Stack.Screen
      name="PayLaterWebViewScreen"
      component={PayLaterWebViewScreen}
      options={{ animation: 'slide_from_bottom' }}
    />
  </Stack.Navigator>
);

const WebViewScreen = ({ route }: NativeStackScreenProps<WebViewRoutes, 'WebViewScreen'>) => (
  <WebPageLayout url={route.params.url} testID="web-view-screen" pageTestID="web-view" />
);
