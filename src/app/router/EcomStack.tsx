import { useState } from 'react';
import { hasWalletEnrollmentV2 } from '@/core/enrollments/enrollmentRules';
import { selectEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { createStack } from '@/core/navigation/createStack';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { freshParams } from '@/core/navigation/freshParams';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import type { CrossSellStackRoutes } from '@/modules/crossSell/routes';
import type { OnboardingStackRoutes } from '@/modules/onboarding/routes';
import { useOnboardingClearWebSessionOnUnload } from '@/modules/onboarding/stack/useOnboardingClearWebSessionOnUnload';
import type { WalletOnboardingRoutes } from '@/modules/onboardWallet/routes';
import type { WalletEcomStackRoutes } from '@/modules/wallet/checkout/routes';
import { WalletEcomStack } from '@/modules/wallet/checkout/WalletEcomStack';

const Stack = createStack<WalletEcomStackRoutes & OnboardingStackRoutes & CrossSellStackRoutes>();

const OnboardingStack = lazyScreen(() => import('./onboardingStacks'), 'OnboardingStack');
const CrossSellStack = lazyScreen(
  () => import('@/modules/crossSell/CrossSellStack'),
  'CrossSellStack',
);
const ExitSpeedbumpModal = lazyScreen(() => import('./onboardingStacks'), 'ExitSpeedbumpModal');

/**
 * Where whoever can't use the wallet's cards yet begins: they join first, and colleagues from the workplace
 * product go back to it. Most do so before they are signed in, but not who had to choose a new passcode.
 */
function selectOnboardingToDo(state: RootState): keyof WalletOnboardingRoutes | undefined {
  const enrollments = selectEnrollments(state);
  if (enrollments && !hasWalletEnrollmentV2(enrollments)) return 'WalletStartUser';
  return selectTamloEcomCREWLINECrossSellMode(state) ? 'CrewlineUserScreen' : undefined;
}

const onboardingAt = (screen: keyof WalletOnboardingRoutes): object => ({
  screen: 'OnboardingWalletStack',
  params: { screen, params: { isExistingUser: true } },
});

/** What customers get in place of the app while they are in a partner's checkout. */
export function EcomStack() {
  useOnboardingClearWebSessionOnUnload();
  // Later changes don't matter: the onboarding itself leads on to the cards.
  const [toDo] = useState(useAppSelector(selectOnboardingToDo));
  return (
    <Stack.Navigator
      UNSTABLE_router={freshParams}
      initialRouteName={toDo ? 'InAppOnboarding' : 'WalletEcom'}
      screenOptions={{ headerShown: false, orientation: 'portrait' }}
    >
      <Stack.Screen name="WalletEcom" component={WalletEcomStack} />
      <Stack.Screen
        name="InAppOnboarding"
        component={OnboardingStack}
        initialParams={toDo && onboardingAt(toDo)}
      />
      <Stack.Screen
        name="CrossSell"
        component={CrossSellStack}
        options={{ animation: 'slide_from_bottom' }}
      />
      <Stack.Screen
        name="ExitSpeedbumpModal"
        component={ExitSpeedbumpModal}
        options={DIALOG_PAGE}
      />
    </Stack.Navigator>
  );
}
