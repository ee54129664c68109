import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const searches = () => import('./address/AddressSearchScreens');
const forms = () => import('./address/EditAddressScreens');
const confirmations = () => import('./address/AddressConfirmationScreens');

export const kycScreens: OnboardingScreens = {
  OnboardingStartPartnerApplicationScreen: {
    component: lazyScreen(async () => {
      const module = await import('./start/StartPartnerApplicationScreen');
      return module.StartPartnerApplicationScreen;
    }),
    header: 'waiting',
    noWayBack: 'always',
  },
  OnboardingHomeAddressSearchScreen: {
    component: lazyScreen(async () => (await searches()).OnboardingHomeAddressSearch),
    header: 'step',
  },
  OnboardingEditHomeAddressScreen: {
    component: lazyScreen(async () => (await forms()).OnboardingEditHomeAddressScreen),
    header: 'step',
  },
  HomeAddressConfirmationScreen: {
    component: lazyScreen(async () => (await confirmations()).HomeAddressConfirmationScreen),
    header: 'step',
  },
  OnboardingMailingAddressSearchScreen: {
    component: lazyScreen(async () => (await searches()).OnboardingMailingAddressSearch),
    header: 'step',
  },
  OnboardingEditMailingAddressScreen: {
    component: lazyScreen(async () => (await forms()).OnboardingEditMailingAddressScreen),
    header: 'step',
  },
  MailingAddressConfirmationScreen: {
    component: lazyScreen(async () => (await confirmations()).MailingAddressConfirmationScreen),
    header: 'step',
  },
  IdentityScreen: {
    component: lazyScreen(async () => (await import('./identity/IdentityScreen')).IdentityScreen),
    header: 'step',
  },
  OrganicApplicationReviewScreen: {
    component: lazyScreen(async () => {
      const module = await import('./review/OrganicApplicationReviewScreen');
      return module.OrganicApplicationReviewScreen;
    }),
    header: 'step',
  },
  PartnerApplicationReviewScreen: {
    component: lazyScreen(async () => {
      const module = await import('./review/PartnerApplicationReviewScreen');
      return module.PartnerApplicationReviewScreen;
    }),
    header: 'step',
  },
  CreditBuilderReviewScreen: {
    component: lazyScreen(async () => {
      const module = await import('./review/CreditBuilderReviewScreen');
      return module.CreditBuilderReviewScreen;
    }),
    header: 'step',
  },
  VerifyPiiStepupScreen: {
    component: lazyScreen(async () => {
      const module = await import('./stepUps/VerifyPiiStepupScreen');
      return module.VerifyPiiStepupScreen;
    }),
    header: 'step',
    noWayBack: 'always',
  },
  FullSsnStepupScreen: {
    component: lazyScreen(async () => {
      const module = await import('./stepUps/FullSsnStepupScreen');
      return module.FullSsnStepupScreen;
    }),
    header: 'step',
    noWayBack: 'always',
  },
  OnboardingIdentityVerificationStepUpScreen: {
    component: lazyScreen(async () => {
      const module = await import('./stepUps/OnboardingIdentityVerificationStepUpScreen');
      return module.OnboardingIdentityVerificationStepUpScreen;
    }),
    header: 'identityCheck',
    hasNoTitle: true,
    noWayBack: 'always',
  },
};
