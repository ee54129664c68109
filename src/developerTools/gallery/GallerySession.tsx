/*
 * Runs real app navigation inside a sample: a root stack holds the app and the web view, and the
 * app is itself a stack that starts on a page of controls. From there one control waits for a
 * wallet enrollment and reports the outcome, and the other opens a typed link. Nesting the
 * controls as a screen gives their hooks the navigation context of both stacks.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useOpenLink } from '@/core/links/useOpenLink';
import { baseLogger } from '@/core/logger/baseLogger';
import type { WebViewRoutes } from '@/modules/webView/routes';
import { WebViewStack } from '@/modules/webView/WebViewStack';
import { LandingTabs } from '@/tabs/landing/LandingTabs';
import type { LandingRoutes } from '@/tabs/landing/routes';
import { GallerySample } from './GallerySample';

/**
 * Adds the controls page to the landing routes, so both live in one stack. The undefined means the
 * page takes no parameters.
 */
type AppRoutes = LandingRoutes & { Controls: undefined };

/**
 * The app can be opened without naming an inner screen, and then shows its first one. The web view
 * requires nested parameters.
 */
type Routes = {
  App: NavigatorScreenParams<AppRoutes> | undefined;
  WebView: NavigatorScreenParams<WebViewRoutes>;
};

const Root = createNativeStackNavigator<Routes>();

/** What screens of several products ask of the session and of links. Needs a customer who is signed in. */
export const GallerySession = () => (
  // The screens are as wide as the window.
  <Box height={800} style={{ marginHorizontal: -16 }}>
    <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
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

/**
 * Created at module level, as Root is: a navigator created during render would be a new component
 * each time and would remount its screens, losing their state.
 */
const AppStack = createNativeStackNavigator<AppRoutes>();

/**
 * Controls comes first and is therefore the initial screen, since no initialRouteName is given.
 */
const App = () => (
  <AppStack.Navigator screenOptions={{ headerShown: false }}>
    <AppStack.Screen name="Controls" component={Controls} />
    <AppStack.Screen name="Landing" component={LandingTabs} />
  </AppStack.Navigator>
);

/**
 * Made once outside the component, so the polling hook receives the same logger on each render.
 */
const logger = baseLogger.extend('Gallery');

function EnrollmentWait() {
  const [outcome, setOutcome] = useState('Not asked for yet');
  const waitForWallet = usePollForEnrollment({ enrollment: 'vantu_wallet', logger });
  // Shows "Waiting" first, then replaces it when the promise settles. Success and failure are two
  // arguments of one then, so a rejection ends here as text. The second handler reads type from
  // the rejected value, which must therefore be an object.
  const wait = () => {
    setOutcome('Waiting');
    waitForWallet().then(
      () => setOutcome('The wallet is there'),
      ({ type }) => setOutcome(`No wallet: ${type}`),
    );
  };
  return (
    <GallerySample label="A new product">
      <Button onPress={wait}>Wait for the wallet</Button>
      <Text variant="body-m-regular" testID="enrollment-outcome">
        {outcome}
      </Text>
    </GallerySample>
  );
}

/**
 * The text goes to openLink as typed. Automatic capitals are off, because paths in a link can be
 * case-sensitive.
 */
function LinkOpener() {
  const [link, setLink] = useState('');
  const openLink = useOpenLink({ webviewTrackNamePrefix: 'Gallery' });
  return (
    <GallerySample label="A link">
      <TextInput label="Link" value={link} onChangeText={setLink} autoCapitalize="none" />
      <Button onPress={() => openLink(link)}>Open the link</Button>
    </GallerySample>
  );
}
