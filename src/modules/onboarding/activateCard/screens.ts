import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const existingAccount = lazyScreen(
  () => import('./OnboardingActivateCardExistingAccount'),
  'OnboardingActivateCardExistingAccount',
);

export const activateCardScreens: OnboardingScreens = {
  OnboardingActivateCardLanding: {
    component: lazyScreen(
      () => import('./OnboardingActivateCardLanding'),
      'OnboardingActivateCardLanding',
    ),
    header: 'signUp',
  },
  OnboardingActivateCardExistingAccount: { component: existingAccount, header: 'signUp' },
  OnboardingActivateCardExistingAccountVerifySSN: { component: existingAccount, header: 'signUp' },
  OnboardingActivateCardDetails: {
    component: lazyScreen(
      () => import('./OnboardingActivateCardDetails'),
      'OnboardingActivateCardDetails',
    ),
    header: 'beforeProduct',
    noWayBack: 'always',
  },
  OnboardingActivateCardInfo: {
    component: lazyScreen(
      () => import('./OnboardingActivateCardInfo'),
      'OnboardingActivateCardInfo',
    ),
    header: 'beforeProduct',
    noWayBack: 'always',
  },
  OnboardingActivateCardSetPin: {
    component: lazyScreen(
      () => import('./OnboardingActivateCardSetPin'),
      'OnboardingActivateCardSetPin',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  OnboardingRetailActivateCardSkipIDVModal: {
    component: lazyScreen(
      () => import('./OnboardingRetailActivateCardSkipIDVModal'),
      'OnboardingRetailActivateCardSkipIDVModal',
    ),
    header: 'dialog',
  },
};
