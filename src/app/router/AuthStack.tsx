import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { baseNavigationHeaderOptions, type ScreenOptions } from '@/core/header/navigationHeader';
import { forgetLaunchLink, useIsLaunchLinkUnderWay } from '@/core/links/launchLink';
import { createStack } from '@/core/navigation/createStack';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { freshParams } from '@/core/navigation/freshParams';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { getDeferredLink } from '@/domain/links/deferredLink';
import { loadPhoneNumberScreen, WelcomeScreen } from '@/modules/signIn/welcome/WelcomeScreen';
import { isStartedByLink } from '@/platform/links/systemLinks';
import { loadAfterWelcome } from '../loadAfterWelcome';
import type { authScreens } from './authScreens';
import type { AuthRoutes } from './routes';

const Stack = createStack<AuthRoutes>();

const options = {
  header: baseNavigationHeaderOptions,
  orientation: 'portrait',
  // Each screen has its heading below, and the welcome page has shown the logo.
  title: ' ',
} as const;

/** Pages that end a road, which is left by their button. */
const END = { headerShown: false, gestureEnabled: false };

type LateScreen = keyof typeof authScreens | 'StartPhonePasswordless';

/** Every screen but the first, and what is special about its header. */
const LATE_SCREENS: Record<LateScreen, ScreenOptions> = {
  StartPhonePasswordless: {},
  StartEmailPasswordless: {},
  CompletePhonePasswordless: {},
  CompleteEmailPasswordless: {},
  LoginWithPasscode: {},
  SetPasscode: {},
  VerifyTaxId: {},

  ExistingAccount: {},
  ExistingAccountVerifySSN: {},
  LegacyLoanUser: {},

  StartMagicLinkStepUp: {},
  SignInByApp: END,
  MagicLink: END,
  InvalidMagicLink: END,

  PasscodeReset: {},
  PasscodeResetStart: {},
  PasscodeResetStartIdentityVerification: { headerShown: false },
  PasscodeResetDeclined: END,

  AccountRecovery: { headerShown: false },
  VerifyAccountDetails: {},
  RecoveryEditEmail: {},
  RecoveryEditPhoneNumber: {},
  RecoveryEditPhoneNumberSubmitOTP: {},
  VerifyOTPCode: {},

  SupportChatAuth: {},

  OAuthCallback: END,
  PosLoanOAuthCallback: END,
  IncompleteOnboardingOauthError: END,

  Onboarding: { headerShown: false },
  ExitSpeedbumpModal: DIALOG_PAGE,

  WalletLatestOffer: {},
  ReferAFriendWebMarketing: { headerShown: false },
};

const lateScreens = (Object.keys(LATE_SCREENS) as LateScreen[]).map((name) => ({
  name,
  options: LATE_SCREENS[name],
  component: lazyScreen(async (fetchCode) => {
    // The field for the phone number waits for nothing that comes after it.
    if (name === 'StartPhonePasswordless') return loadPhoneNumberScreen() as Promise<never>;
    const { authScreens } = await loadAfterWelcome();
    return fetchCode(authScreens[name] as () => Promise<ComponentType<object>>);
  }),
}));

const MAIN_ROAD = ['StartPhonePasswordless', 'CompletePhonePasswordless', 'LoginWithPasscode'];

/** Has what most customers come to next at hand, so that they needn't wait for it. */
export const preloadMainRoad = () =>
  Promise.all(
    lateScreens
      .filter(({ name }) => MAIN_ROAD.includes(name))
      .map(({ component }) => component.preload()),
  );

/** Lies below what a link opens, and is drawn once somebody comes there. */
function WelcomeBelowLink() {
  const isUnderWay = useIsLaunchLinkUnderWay();
  const isFocused = useIsFocused();
  const [isReached, setIsReached] = useState(false);
  if (isFocused && !isUnderWay && !isReached) setIsReached(true);
  useEffect(() => {
    // One that needs a sign-in still waits for it.
    if (isReached && !getDeferredLink()) forgetLaunchLink();
  }, [isReached]);
  if (isReached) return <WelcomeScreen />;
  return isFocused ? <ScreenLoading hasFailed={false} onRetry={() => {}} /> : null;
}

const Welcome = isStartedByLink() ? WelcomeBelowLink : WelcomeScreen;

/** The condition is written out, because the bundler then leaves this tool out of what customers get. */
const TestAccountCreation =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'staging'
    ? lazyScreen(
        () => import('@/developerTools/testAccount/TestAccountStack'),
        'TestAccountCreationScreen',
      )
    : undefined;

/** Signing in and signing up. */
export const AuthStack = () => (
  <Stack.Navigator UNSTABLE_router={freshParams} screenOptions={options}>
    <Stack.Screen name="Welcome" component={Welcome} options={{ headerShown: false }} />
    {lateScreens.map((screen) => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
    {TestAccountCreation ? (
      <Stack.Screen
        name="TestAccountCreation"
        component={TestAccountCreation}
        options={{ title: 'New test account' }}
      />
    ) : null}
  </Stack.Navigator>
);
