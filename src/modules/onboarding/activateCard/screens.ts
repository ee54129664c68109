import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const existingAccount = lazyScreen(async () => {
  const module = await import('./OnboardingActivateCardExistingAccount');
  return module.OnboardingActivateCardExistingAccount;
});

export const activateCardScreens: OnboardingScreens = {
  OnboardingActivateCardLanding: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingActivateCardLanding');
      return module.OnboardingActivateCardLanding;
    }),
    header: 'signUp',
  },
  OnboardingActivateCardExistingAccount: { component: existingAccount, header: 'signUp' },
  OnboardingActivateCardExistingAccountVerifySSN: { component: existingAccount, header: 'signUp' },
  OnboardingActivateCardDetails: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingActivateCardDetails');
      return module.OnboardingActivateCardDetails;
    }),
    header: 'beforeProduct',
    noWayBack: 'always',
  },
  OnboardingActivateCardInfo: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingActivateCardInfo');
      return module.OnboardingActivateCardInfo;
    }),
    header: 'beforeProduct',
    noWayBack: 'always',
  },
  OnboardingActivateCardSetPin: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingActivateCardSetPin');
      return module.OnboardingActivateCardSetPin;
    }),
    header: 'ending',
    noWayBack: 'always',
  },
  OnboardingRetailActivateCardSkipIDVModal: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingRetailActivateCardSkipIDVModal');
      return module.OnboardingRetailActivateCardSkipIDVModal;
    }),
    header: 'dialog',
  },
};
