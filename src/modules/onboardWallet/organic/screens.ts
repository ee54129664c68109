import type { WalletOnboardingScreens } from '../stack/screens';
import { OnboardingTamloWebApplicationApprovedScreen } from './endings/OnboardingTamloWebApplicationApprovedScreen';
import { WalletExistingAccountScreen } from './proof/WalletExistingAccountScreen';
import { WalletSetPasscodeScreen } from './proof/WalletSetPasscodeScreen';

/** For customers who come on their own, or from the workplace product. */
export const organicScreens: WalletOnboardingScreens = {
  WalletOnboardingEnterPasscodeScreen: { component: WalletExistingAccountScreen, header: 'page' },
  WalletOrganicOnboardingSetPasscodeScreen: { component: WalletSetPasscodeScreen, header: 'own' },

  OnboardingTamloWebApplicationApprovedScreen: {
    component: OnboardingTamloWebApplicationApprovedScreen,
    header: 'page',
  },
};
