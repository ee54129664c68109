import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import type { WalletOnboardingScreens } from '../stack/screens';
import { SpendDownDeniedScreen } from './SpendDownDeniedScreen';
import { WalletEcomExitSpeedBumpModal } from './WalletEcomExitSpeedBumpModal';

/** For shoppers whom the partner's checkout hands over. */
export const checkoutScreens: WalletOnboardingScreens = {
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own' },
  WalletSpendDownDeniedScreen: { component: SpendDownDeniedScreen, header: 'declined' },
  WalletEcomExitSpeedBumpModal: { component: WalletEcomExitSpeedBumpModal, header: 'dialog' },
};
