import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { activateCardScreens } from './activateCard/screens';
import { frontDoorScreens } from './frontDoor/screens';
import { kycScreens } from './kyc/screens';
import { outcomeScreens } from './outcomes/screens';
import type { OnboardingRoutes } from './routes';
import { signUpScreens } from './signUp/screens';
import { useOnboardingHeaders } from './stack/onboardingHeaders';
import type { OnboardingScreens } from './stack/screens';

const Stack = createNativeStackNavigator<OnboardingRoutes>();

/** The first one is where an onboarding begins that no link leads further. */
const screens: OnboardingScreens = {
  ...signUpScreens,
  ...frontDoorScreens,
  ...kycScreens,
  ...outcomeScreens,
  ...activateCardScreens,
};

/** From the phone number to the outcome of an application. Products add their own stacks. */
export function OnboardingStack() {
  const headers = useOnboardingHeaders();
  return (
    <Stack.Navigator screenOptions={{ orientation: 'portrait' }}>
      {Object.entries(screens).map(([name, { component, header, options }]) => (
        <Stack.Screen
          key={name}
          name={name as keyof OnboardingRoutes}
          component={component as ComponentType}
          options={{ header: headers[header], headerShown: header !== 'none', ...options }}
        />
      ))}
    </Stack.Navigator>
  );
}
