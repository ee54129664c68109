/*
 * Maps the route names of the address, identity, review and step-up screens to lazily loaded
 * components, together with the header and back behaviour of each. The three address modules each
 * serve a home and a mailing screen, so their import functions are shared constants, while the
 * other entries import their module in place. The table is plain data typed as OnboardingScreens,
 * and no screen is rendered here.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

/**
 * Kept as a function, so that reading this table doesn't import the module; the import begins when
 * the function is called. The name given to lazyScreen beside it picks the screen, which lets one
 * module serve both address searches.
 */
const searches = () => import('./address/AddressSearchScreens');
const forms = () => import('./address/EditAddressScreens');
const confirmations = () => import('./address/AddressConfirmationScreens');

/**
 * A key is a route name and need not match the name given to lazyScreen:
 * OnboardingHomeAddressSearchScreen loads OnboardingHomeAddressSearch. Whoever renames a screen in
 * its module has to change the string here too. The start screen and the three step-up screens set
 * noWayBack, while the address, identity and review steps leave it out.
 */
export const kycScreens: OnboardingScreens = {
  OnboardingStartPartnerApplicationScreen: {
    component: lazyScreen(
      () => import('./start/StartPartnerApplicationScreen'),
      'StartPartnerApplicationScreen',
    ),
    header: 'waiting',
    noWayBack: 'always',
  },
  OnboardingHomeAddressSearchScreen: {
    component: lazyScreen(searches, 'OnboardingHomeAddressSearch'),
    header: 'step',
  },
  OnboardingEditHomeAddressScreen: {
    component: lazyScreen(forms, 'OnboardingEditHomeAddressScreen'),
    header: 'step',
  },
  HomeAddressConfirmationScreen: {
    component: lazyScreen(confirmations, 'HomeAddressConfirmationScreen'),
    header: 'step',
  },
  OnboardingMailingAddressSearchScreen: {
    component: lazyScreen(searches, 'OnboardingMailingAddressSearch'),
    header: 'step',
  },
  OnboardingEditMailingAddressScreen: {
    component: lazyScreen(forms, 'OnboardingEditMailingAddressScreen'),
    header: 'step',
  },
  MailingAddressConfirmationScreen: {
    component: lazyScreen(confirmations, 'MailingAddressConfirmationScreen'),
    header: 'step',
  },
  IdentityScreen: {
    component: lazyScreen(() => import('./identity/IdentityScreen'), 'IdentityScreen'),
    header: 'step',
  },
  OrganicApplicationReviewScreen: {
    component: lazyScreen(
      () => import('./review/OrganicApplicationReviewScreen'),
      'OrganicApplicationReviewScreen',
    ),
    header: 'step',
  },
  PartnerApplicationReviewScreen: {
    component: lazyScreen(
      () => import('./review/PartnerApplicationReviewScreen'),
      'PartnerApplicationReviewScreen',
    ),
    header: 'step',
  },
  CreditBuilderReviewScreen: {
    component: lazyScreen(
      () => import('./review/CreditBuilderReviewScreen'),
      'CreditBuilderReviewScreen',
    ),
    header: 'step',
  },
  VerifyPiiStepupScreen: {
    component: lazyScreen(() => import('./stepUps/VerifyPiiStepupScreen'), 'VerifyPiiStepupScreen'),
    header: 'step',
    noWayBack: 'always',
  },
  FullSsnStepupScreen: {
    component: lazyScreen(() => import('./stepUps/FullSsnStepupScreen'), 'FullSsnStepupScreen'),
    header: 'step',
    noWayBack: 'always',
  },
  OnboardingIdentityVerificationStepUpScreen: {
    component: lazyScreen(
      () => import('./stepUps/OnboardingIdentityVerificationStepUpScreen'),
      'OnboardingIdentityVerificationStepUpScreen',
    ),
    header: 'identityCheck',
    hasNoTitle: true,
    noWayBack: 'always',
  },
};
