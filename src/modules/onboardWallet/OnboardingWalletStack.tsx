import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { checkoutScreens } from './checkout/screens';
import { organicScreens } from './organic/screens';
import type { WalletOnboardingRoutes } from './routes';
import { useWalletHeaders } from './stack/walletHeaders';

const Stack = createNativeStackNavigator<WalletOnboardingRoutes>();

/** Joining the wallet: in a partner's checkout, from the workplace product, or on one's own. */
export const OnboardingWalletStack = () => (
  <AuthForOnboardingProvider>
    <Screens />
  </AuthForOnboardingProvider>
);

const screens = { ...organicScreens, ...checkoutScreens };

function Screens() {
  const headers = useWalletHeaders();
  return (
    <Stack.Navigator screenOptions={{ orientation: 'portrait' }}>
      {Object.entries(screens).map(([name, { component, header }]) => (
        <Stack.Screen
          key={name}
          name={name as keyof WalletOnboardingRoutes}
          component={component}
          options={{
            header: headers[header],
            headerShown: header !== 'own' && header !== 'dialog',
            ...(header === 'dialog' && { presentation: 'transparentModal', animation: 'none' }),
          }}
        />
      ))}
    </Stack.Navigator>
  );
}
