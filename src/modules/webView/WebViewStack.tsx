import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import type { WebViewRoutes } from './routes';
import { PayLaterWebViewScreen } from './screens/PayLaterWebViewScreen';
import { WebViewScreen } from './screens/WebViewScreen';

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
