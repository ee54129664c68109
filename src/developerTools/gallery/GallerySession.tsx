import type { NavigatorScreenParams } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import type { WebViewRoutes } from '@/modules/webView/routes';
import { WebViewStack } from '@/modules/webView/WebViewStack';
import { LandingTabs } from '@/tabs/landing/LandingTabs';
import type { LandingRoutes } from '@/tabs/landing/routes';
import { EnrollmentWait } from './session/EnrollmentWait';
import { LinkOpener } from './session/LinkOpener';

type Routes = {
  Controls: undefined;
  App: NavigatorScreenParams<LandingRoutes> | undefined;
  WebView: NavigatorScreenParams<WebViewRoutes>;
};

const Root = createNativeStackNavigator<Routes>();
const AppStack = createNativeStackNavigator<LandingRoutes>();

/** What screens of several products ask of the session and of links. Needs a customer who is signed in. */
export const GallerySession = () => (
  // The screens are as wide as the window.
  <Box height={800} style={{ marginHorizontal: -16 }}>
    <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Root.Screen name="Controls" component={Controls} />
      <Root.Screen name="App" component={App} />
      <Root.Screen name="WebView" component={WebViewStack} />
    </Root.Navigator>
  </Box>
);

const Controls = () => (
  <Box padding="gutter">
    <EnrollmentWait />
    <LinkOpener />
  </Box>
);

const App = () => (
  <AppStack.Navigator screenOptions={{ headerShown: false }}>
    <AppStack.Screen name="Landing" component={LandingTabs} />
  </AppStack.Navigator>
);
