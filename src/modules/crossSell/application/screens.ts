import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CrossSellScreens } from '../stack/screens';

const addressReview = () => import('./steps/AddressReviewScreen');
const homeAddress = () => import('./steps/HomeAddressScreen');
const reapply = () => import('./steps/ReapplyScreens');
const identity = () => import('./steps/IdentityScreens');
const review = () => import('./review/ReviewScreen');
const stepUps = () => import('./endings/StepUpScreens');
const outcomes = () => import('./endings/OutcomeScreens');

/** Only those whose first application was denied are asked for their name. */
export const NAME_STEP = 0;

/** For those whose identity isn't on file: every question, in their order, and what may come of it. */
export const applicationScreens: CrossSellScreens = {
  CrossSellBankingAddressReview: {
    component: lazyScreen(addressReview, 'CrossSellBankingAddressReviewScreen'),
    header: 'step',
    step: 1,
  },
  CrossSellBankingHomeAddress: {
    component: lazyScreen(homeAddress, 'CrossSellBankingHomeAddressScreen'),
    header: 'step',
    step: 1,
  },
  CrossSellBankingName: {
    component: lazyScreen(reapply, 'CrossSellBankingNameScreen'),
    header: 'step',
    step: NAME_STEP,
  },
  CrossSellBankingContactInfo: {
    component: lazyScreen(reapply, 'CrossSellBankingContactInfoScreen'),
    header: 'step',
    step: 1,
  },
  CrossSellBankingIdentityInterstitial: {
    component: lazyScreen(identity, 'CrossSellBankingIdentityInterstitialScreen'),
    header: 'step',
    step: 2,
  },
  CrossSellBankingIdentity: {
    component: lazyScreen(identity, 'CrossSellBankingIdentityScreen'),
    header: 'step',
    step: 2,
  },
  CrossSellBankingReview: {
    component: lazyScreen(review, 'CrossSellBankingReviewScreen'),
    header: 'step',
    step: 3,
    worksOnce: true,
  },

  CrossSellBankingVerifyName: {
    component: lazyScreen(stepUps, 'CrossSellBankingVerifyNameScreen'),
    header: 'step',
    noWayBack: 'always',
  },
  CrossSellBankingVerifyDOB: {
    component: lazyScreen(stepUps, 'CrossSellBankingVerifyDOBScreen'),
    header: 'step',
    noWayBack: 'always',
  },
  CrossSellBankingVerifySSN: {
    component: lazyScreen(stepUps, 'CrossSellBankingVerifySSNScreen'),
    header: 'step',
    noWayBack: 'always',
  },
  CrossSellBankingStartIdentityVerification: {
    component: lazyScreen(stepUps, 'CrossSellBankingStartIdentityVerificationScreen'),
    header: 'step',
    backgroundColor: 'backgroundPrimary',
    noWayBack: 'always',
  },

  CrossSellBankingManualReview: {
    component: lazyScreen(outcomes, 'CrossSellBankingManualReviewScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  CrossSellBankingApplicationDenied: {
    component: lazyScreen(outcomes, 'CrossSellBankingApplicationDeniedScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  CrossSellBankingApplicationError: {
    component: lazyScreen(outcomes, 'CrossSellBankingApplicationErrorScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
};
