import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/baseNavigationHeaderOptions';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { SignInRoutes } from './routes';
import { WelcomeScreen } from './screens/WelcomeScreen';

const Stack = createNativeStackNavigator<SignInRoutes>();

const StartPhonePasswordless = lazyScreen(() =>
  import('./code/StartPhonePasswordlessScreen').then(
    (module) => module.StartPhonePasswordlessScreen,
  ),
);
const StartEmailPasswordless = lazyScreen(() =>
  import('./code/StartEmailPasswordlessScreen').then(
    (module) => module.StartEmailPasswordlessScreen,
  ),
);
const CompletePhonePasswordless = lazyScreen(() =>
  import('./code/CompletePhonePasswordlessScreen').then(
    (module) => module.CompletePhonePasswordlessScreen,
  ),
);
const CompleteEmailPasswordless = lazyScreen(() =>
  import('./code/CompleteEmailPasswordlessScreen').then(
    (module) => module.CompleteEmailPasswordlessScreen,
  ),
);
const LoginWithPasscode = lazyScreen(() =>
  import('./passcode/LoginWithPasscodeScreen').then((module) => module.LoginWithPasscodeScreen),
);

/** Signing in and signing up. */
export const AuthStack = () => (
  <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions, orientation: 'portrait' }}>
    <Stack.Screen name="Welcome" component={WelcomeScreen} options={{ headerShown: false }} />
    <Stack.Screen name="StartPhonePasswordless" component={StartPhonePasswordless} />
    <Stack.Screen name="StartEmailPasswordless" component={StartEmailPasswordless} />
    <Stack.Screen name="CompletePhonePasswordless" component={CompletePhonePasswordless} />
    <Stack.Screen name="CompleteEmailPasswordless" component={CompleteEmailPasswordless} />
    <Stack.Screen name="LoginWithPasscode" component={LoginWithPasscode} />
  </Stack.Navigator>
);
