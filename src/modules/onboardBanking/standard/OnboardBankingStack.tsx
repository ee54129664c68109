import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import type { OnboardBankingRoutes } from '../routes';
import { screens } from './screens';
import { useOnboardBankingHeaders } from './stack/useOnboardBankingHeaders';

const Stack = createNativeStackNavigator<OnboardBankingRoutes>();

/** Opening a checking account, for someone who isn't signed in. */
export const OnboardBankingStack = () => (
  <AuthForOnboardingProvider>
    <Screens />
  </AuthForOnboardingProvider>
);

function Screens() {
  const headers = useOnboardBankingHeaders();
  return (
    <Stack.Navigator screenOptions={{ orientation: 'portrait' }}>
      {Object.entries(screens).map(([name, { component, header }]) => (
        <Stack.Screen
          key={name}
          name={name as keyof OnboardBankingRoutes}
          component={component}
          options={{ header: headers[header], headerShown: header !== 'own' }}
        />
      ))}
    </Stack.Navigator>
  );
}
