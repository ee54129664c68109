import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import { CHECKOUT_STEPS, ORGANIC_STEPS, type WalletOnboardingScreens } from '../stack/screens';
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
    noWayBack: 'always',
  },
  AuthForOnboarding: {
    component: AuthForOnboardingStack,
    header: 'own',
    step: ORGANIC_STEPS.phone,
  },
  WalletEcomOnboardingEnterPasscodeScreen: {
    component: WalletEcomProofScreen,
    header: 'checkout',
    noWayBack: 'always',
  },
  WalletEcomOnboardingVerifySSNScreen: {
    component: WalletEcomProofScreen,
    header: 'checkout',
    noWayBack: 'always',
  },

  WalletEcomOnboardingFirstLastNameScreen: {
    component: WalletEcomOnboardingFirstLastNameScreen,
    header: 'checkoutStep',
    step: CHECKOUT_STEPS.name,
    noWayBack: 'always',
  },
  WalletEcomOnboardingContactInfoScreen: {
    component: WalletEcomOnboardingContactInfoScreen,
    header: 'checkoutStep',
    step: CHECKOUT_STEPS.contact,
  },
  WalletEcomOnboardingConfirmProfileScreen: {
    component: WalletEcomOnboardingConfirmProfileScreen,
    header: 'checkoutStep',
    step: CHECKOUT_STEPS.contact,
    noWayBack: 'always',
  },
  WalletEcomOnboardingSSNDOBScreen: {
    component: WalletEcomOnboardingSSNDOBScreen,
    header: 'checkoutStep',
    step: CHECKOUT_STEPS.identity,
  },
  WalletEcomOnboardingSetPasscodeScreen: {
    component: WalletEcomOnboardingSetPasscodeScreen,
    header: 'own',
    step: CHECKOUT_STEPS.passcode,
    noWayBack: 'always',
  },
  WalletDetermineOnboardedUserState: {
    component: WalletDetermineOnboardedUserState,
    header: 'waiting',
    noWayBack: 'always',
  },
  WalletEcomOnboardingAddCardScreen: {
    component: WalletEcomOnboardingAddCardScreen,
    header: 'checkoutStep',
    step: CHECKOUT_STEPS.card,
    noWayBack: 'always',
  },

  WalletEcomDeniedScreen: {
    component: WalletEcomDeniedScreen,
    header: 'declined',
    noWayBack: 'always',
  },
  WalletSpendDownDeniedScreen: {
    component: SpendDownDeniedScreen,
    header: 'declined',
    noWayBack: 'always',
  },
  WalletEcomExitSpeedBumpModal: { component: WalletEcomExitSpeedBumpModal, header: 'dialog' },
};
