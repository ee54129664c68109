import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { setStackScreens } from '@/core/navigation/hasRoute';
import { activateCardScreens } from './activateCard/screens';
import { frontDoorScreens } from './frontDoor/screens';
import { kycScreens } from './kyc/screens';
import { outcomeScreens } from './outcomes/screens';
import type { OnboardingRoutes } from './routes';
import { signUpScreens } from './signUp/screens';
import { useOnboardingHeaders } from './stack/onboardingHeaders';
import { StepLayout } from './stack/StepLayout';
import type { OnboardingScreens } from './stack/screens';
import { useOnboardingClearWebSessionOnUnload } from './stack/useOnboardingClearWebSessionOnUnload';

/** Comes with the stack, so that there is a way out without the network too. */
export { ExitSpeedbumpModal } from '@/components/onboarding/ExitSpeedbumpModal';

const Stack = createNativeStackNavigator<OnboardingRoutes>();

/** The first one is where an onboarding begins that no link leads further. */
const screens: OnboardingScreens = {
  ...signUpScreens,
  ...frontDoorScreens,
  ...kycScreens,
  ...outcomeScreens,
  ...activateCardScreens,
};

for (const name of ['Onboarding', 'InAppOnboarding']) setStackScreens(name, Object.keys(screens));

/** From the phone number to the outcome of an application. Products add their own stacks. */
export function OnboardingStack() {
  const headers = useOnboardingHeaders();
  useOnboardingClearWebSessionOnUnload();
  return (
    <Stack.Navigator
      screenOptions={{ orientation: 'portrait' }}
      screenLayout={({ children, navigation, route }) => (
        <StepLayout place={{ navigation, route }} header={screens[route.name]?.header ?? 'none'}>
          {children}
        </StepLayout>
      )}
    >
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
