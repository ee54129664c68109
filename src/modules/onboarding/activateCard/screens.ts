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
    header: 'start',
  },
  OnboardingActivateCardInfo: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingActivateCardInfo');
      return module.OnboardingActivateCardInfo;
    }),
    header: 'start',
  },
  OnboardingActivateCardSetPin: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingActivateCardSetPin');
      return module.OnboardingActivateCardSetPin;
    }),
    header: 'ending',
  },
  OnboardingRetailActivateCardSkipIDVModal: {
    component: lazyScreen(async () => {
      const module = await import('./OnboardingRetailActivateCardSkipIDVModal');
      return module.OnboardingRetailActivateCardSkipIDVModal;
    }),
    header: 'none',
    options: { presentation: 'transparentModal', animation: 'none' },
  },
};
