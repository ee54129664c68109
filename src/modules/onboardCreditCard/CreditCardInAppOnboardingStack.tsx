import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { CreditCardInAppOnboardingRoutes } from './routes';
import { creditCardInAppScreens } from './screens';
import { useCreditCardHeaders } from './stack/creditCardHeaders';
import { leaveInAppApplication } from './stack/leaveInAppApplication';
import { ScreenLayout } from './stack/ScreenLayout';

const Stack = createNativeStackNavigator<CreditCardInAppOnboardingRoutes>();

/** Two pages of questions, in the order that fits what is on file, the offer, and the end. */
const PROGRESS_STEPS: Partial<Record<keyof CreditCardInAppOnboardingRoutes, number>> = {
  CreditCardInAppOnboardingProfileInfoNonKycScreen: 0,
  CreditCardInAppOnboardingPersonalInformationKycScreen: 0,
  CreditCardInAppOnboardingPersonalInformationNonKycScreen: 1,
  CreditCardInAppOnboardingProfileInformationKycScreen: 1,
  CreditCardInAppOnboardingOfferScreen: 2,
  CreditCardInAppOnboardingAcceptedScreen: 3,
  CreditCardInAppOnboardingDeclinedScreen: 3,
};

const PROGRESS = {
  steps: PROGRESS_STEPS,
  totalSteps: 4,
  testID: 'credit-card-in-app-onboarding',
  titleTestID: 'credit-card-cross-sell-navigation-header-title',
};

/** A customer applies for the credit card. */
export function CreditCardInAppOnboardingStack() {
  const headers = useCreditCardHeaders({
    progress: PROGRESS,
    leave: ({ navigation }) => leaveInAppApplication(navigation),
  });
  return (
    <Stack.Navigator
      screenOptions={{ orientation: 'portrait' }}
      screenLayout={({ children, navigation, route }) => (
        <ScreenLayout
          navigation={navigation}
          route={route}
          isEntry={creditCardInAppScreens[route.name]?.header === 'offer'}
        >
          {children}
        </ScreenLayout>
      )}
    >
      {Object.entries(creditCardInAppScreens).map(([name, { component, header }]) => (
        <Stack.Screen
          key={name}
          name={name as keyof CreditCardInAppOnboardingRoutes}
          component={component as ComponentType}
          options={{ header: headers[header] }}
        />
      ))}
    </Stack.Navigator>
  );
}
