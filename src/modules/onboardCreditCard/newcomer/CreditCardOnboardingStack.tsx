import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardEntryPoint } from '@/domain/creditCard/application/applicationSelectors';
import { useSignOutOnPageHide } from '@/domain/onboarding/useSignOutOnPageHide';
import type { CreditCardOnboardingRoutes } from '../routes';
import { useCreditCardHeaders } from '../stack/creditCardHeaders';
import { ScreenLayout } from '../stack/ScreenLayout';
import { newcomerScreens } from './screens';
import { useNewcomerProgress } from './useNewcomerProgress';
import { useOnboardingComplete } from './useOnboardingComplete';

const Stack = createNativeStackNavigator<CreditCardOnboardingRoutes>();

/** Who closes the page of a decision hasn't cancelled: a partner's page hears what was decided. */
const ENDINGS: Partial<Record<string, keyof ReturnType<typeof useOnboardingComplete>>> = {
  CreditCardOnboardingAcceptedScreen: 'onAccountCreated',
  CreditCardOnboardingDeclinedScreen: 'onDeclined',
  CreditCardOnboardingCallStepUpScreen: 'onCallStepUp',
};

/** People who aren't signed in apply for the credit card. */
export const CreditCardOnboardingStack = () => (
  <AuthForOnboardingProvider>
    <Screens />
  </AuthForOnboardingProvider>
);

function Screens() {
  const complete = useOnboardingComplete();
  const headers = useCreditCardHeaders({
    progress: { ...useNewcomerProgress(), testID: 'credit-card-onboarding' },
    leave: ({ route }) => void complete[ENDINGS[route.name] ?? 'onCancelled'](),
  });
  useSignOutOnPageHide(useAppSelector(selectCreditCardEntryPoint) === 'ecom');
  return (
    <Stack.Navigator
      screenOptions={{ orientation: 'portrait' }}
      screenLayout={({ children, navigation, route }) => (
        <ScreenLayout
          navigation={navigation}
          route={route}
          isEntry={newcomerScreens[route.name].header === 'offer'}
        >
          {children}
        </ScreenLayout>
      )}
    >
      {Object.entries(newcomerScreens).map(([name, { component, header }]) => (
        <Stack.Screen
          key={name}
          name={name as keyof CreditCardOnboardingRoutes}
          component={component as ComponentType}
          options={header === 'own' ? { headerShown: false } : { header: headers[header] }}
        />
      ))}
    </Stack.Navigator>
  );
}
