import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const addressScreens = () => import('./HomeAddressScreens');

/** Joining the wallet within the shared onboarding, which has asked for name and e-mail by then. */
export const walletScreens: OnboardingScreens = {
  TamloOnboardingHomeAddressSearchScreen: {
    component: lazyScreen(addressScreens, 'TamloOnboardingHomeAddressSearchScreen'),
    header: 'step',
  },
  TamloOnboardingEditHomeAddressScreen: {
    component: lazyScreen(addressScreens, 'TamloOnboardingEditHomeAddressScreen'),
    header: 'step',
  },
  TamloDeniedScreen: {
    component: lazyScreen(() => import('./TamloDeniedScreen'), 'TamloDeniedScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
};
