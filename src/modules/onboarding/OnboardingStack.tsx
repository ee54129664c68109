import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { setStackScreens } from '@/core/navigation/hasRoute';
import { activateCardScreens } from './activateCard/screens';
import { frontDoorScreens } from './frontDoor/screens';
import { kycScreens } from './kyc/screens';
import { outcomeScreens } from './outcomes/screens';
import { quilletScreens } from './quillet/screens';
import type { OnboardingRoutes } from './routes';
import { signUpScreens } from './signUp/screens';
import { useOnboardingHeaders } from './stack/onboardingHeaders';
import { StepLayout } from './stack/StepLayout';
import type { OnboardingScreens } from './stack/screens';
import { useOnboardingClearWebSessionOnUnload } from './stack/useOnboardingClearWebSessionOnUnload';
import { walletScreens } from './wallet/screens';

const Stack = createNativeStackNavigator<OnboardingRoutes>();

/** The first one is where an onboarding begins that no link leads further. */
const screens: OnboardingScreens = {
  ...signUpScreens,
  ...frontDoorScreens,
  ...kycScreens,
  ...outcomeScreens,
  ...activateCardScreens,
  ...quilletScreens,
  ...walletScreens,
};

/** The stacks of products that have an onboarding of their own, by their route names. */
type ProductStacks = Record<string, ComponentType>;

/** From the phone number to the outcome of an application, with the products' own onboardings. */
export function makeOnboardingStack(products: ProductStacks) {
  const names = [...Object.keys(screens), ...Object.keys(products)];
  for (const stack of ['Onboarding', 'InAppOnboarding']) setStackScreens(stack, names);
  return () => <OnboardingStack products={products} />;
}

function OnboardingStack({ products }: { products: ProductStacks }) {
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
      {Object.entries(products).map(([name, component]) => (
        <Stack.Screen
          key={name}
          name={name as keyof OnboardingRoutes}
          component={component}
          options={{ headerShown: false }}
        />
      ))}
    </Stack.Navigator>
  );
}
