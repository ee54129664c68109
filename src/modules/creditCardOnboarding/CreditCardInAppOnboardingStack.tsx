import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { CreditCardInAppOnboardingRoutes } from './routes';
import { creditCardInAppScreens } from './screens';
import { useCreditCardInAppHeaders } from './stack/inAppHeaders';

const Stack = createNativeStackNavigator<CreditCardInAppOnboardingRoutes>();

/** A customer applies for the credit card. */
export function CreditCardInAppOnboardingStack() {
  const headers = useCreditCardInAppHeaders();
  return (
    <Stack.Navigator screenOptions={{ orientation: 'portrait' }}>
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
