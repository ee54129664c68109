import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import type { WalletOnboardingScreens } from '../stack/screens';
import { SpendDownDeniedScreen } from './endings/SpendDownDeniedScreen';
import { WalletDetermineOnboardedUserState } from './endings/WalletDetermineOnboardedUserState';
import { WalletEcomDeniedScreen } from './endings/WalletEcomDeniedScreen';
import { WalletEcomOnboardingAddCardScreen } from './endings/WalletEcomOnboardingAddCardScreen';
import { WalletEcomOnboardingSetPasscodeScreen } from './endings/WalletEcomOnboardingSetPasscodeScreen';
import { WalletEcomOnboardingLandingScreen } from './landing/WalletEcomOnboardingLandingScreen';
import { WalletEcomProofScreen } from './landing/WalletEcomProofScreen';
import {
  WalletEcomOnboardingConfirmProfileScreen,
  WalletEcomOnboardingContactInfoScreen,
  WalletEcomOnboardingFirstLastNameScreen,
} from './profile/ProfileScreens';
import { WalletEcomOnboardingSSNDOBScreen } from './profile/WalletEcomOnboardingSSNDOBScreen';
import { WalletEcomExitSpeedBumpModal } from './WalletEcomExitSpeedBumpModal';

/** For shoppers whom the partner's checkout hands over. */
export const checkoutScreens: WalletOnboardingScreens = {
  WalletEcomOnboardingLandingScreen: {
    component: WalletEcomOnboardingLandingScreen,
    header: 'checkout',
  },
  AuthForOnboarding: { component: AuthForOnboardingStack, header: 'own' },
  WalletEcomOnboardingEnterPasscodeScreen: { component: WalletEcomProofScreen, header: 'checkout' },
  WalletEcomOnboardingVerifySSNScreen: { component: WalletEcomProofScreen, header: 'checkout' },

  WalletEcomOnboardingFirstLastNameScreen: {
    component: WalletEcomOnboardingFirstLastNameScreen,
    header: 'step',
  },
  WalletEcomOnboardingContactInfoScreen: {
    component: WalletEcomOnboardingContactInfoScreen,
    header: 'step',
  },
  WalletEcomOnboardingConfirmProfileScreen: {
    component: WalletEcomOnboardingConfirmProfileScreen,
    header: 'step',
  },
  WalletEcomOnboardingSSNDOBScreen: { component: WalletEcomOnboardingSSNDOBScreen, header: 'step' },
  WalletEcomOnboardingSetPasscodeScreen: {
    component: WalletEcomOnboardingSetPasscodeScreen,
    header: 'own',
  },
  WalletDetermineOnboardedUserState: {
    component: WalletDetermineOnboardedUserState,
    header: 'checkout',
  },
  WalletEcomOnboardingAddCardScreen: {
    component: WalletEcomOnboardingAddCardScreen,
    header: 'step',
  },

  WalletEcomDeniedScreen: { component: WalletEcomDeniedScreen, header: 'declined' },
  WalletSpendDownDeniedScreen: { component: SpendDownDeniedScreen, header: 'declined' },
  WalletEcomExitSpeedBumpModal: { component: WalletEcomExitSpeedBumpModal, header: 'dialog' },
};
