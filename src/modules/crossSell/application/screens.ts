import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CrossSellScreens } from '../stack/screens';

const addressReview = () => import('./steps/AddressReviewScreen');
const homeAddress = () => import('./steps/HomeAddressScreen');
const reapply = () => import('./steps/ReapplyScreens');
const identity = () => import('./steps/IdentityScreens');
const review = () => import('./review/ReviewScreen');
const stepUps = () => import('./endings/StepUpScreens');
const outcomes = () => import('./endings/OutcomeScreens');

/** For those whose identity isn't on file: every question, in their order, and what may come of it. */
export const applicationScreens: CrossSellScreens = {
  CrossSellBankingAddressReview: {
    component: lazyScreen(async () => (await addressReview()).CrossSellBankingAddressReviewScreen),
    header: 'progress',
  },
  CrossSellBankingHomeAddress: {
    component: lazyScreen(async () => (await homeAddress()).CrossSellBankingHomeAddressScreen),
    header: 'progress',
  },
  CrossSellBankingName: {
    component: lazyScreen(async () => (await reapply()).CrossSellBankingNameScreen),
    header: 'progress',
  },
  CrossSellBankingContactInfo: {
    component: lazyScreen(async () => (await reapply()).CrossSellBankingContactInfoScreen),
    header: 'progress',
  },
  CrossSellBankingIdentityInterstitial: {
    component: lazyScreen(
      async () => (await identity()).CrossSellBankingIdentityInterstitialScreen,
    ),
    header: 'progress',
  },
  CrossSellBankingIdentity: {
    component: lazyScreen(async () => (await identity()).CrossSellBankingIdentityScreen),
    header: 'progress',
  },
  CrossSellBankingReview: {
    component: lazyScreen(async () => (await review()).CrossSellBankingReviewScreen),
    header: 'progress',
  },

  CrossSellBankingVerifyName: {
    component: lazyScreen(async () => (await stepUps()).CrossSellBankingVerifyNameScreen),
    header: 'noWayBack',
  },
  CrossSellBankingVerifyDOB: {
    component: lazyScreen(async () => (await stepUps()).CrossSellBankingVerifyDOBScreen),
    header: 'noWayBack',
  },
  CrossSellBankingVerifySSN: {
    component: lazyScreen(async () => (await stepUps()).CrossSellBankingVerifySSNScreen),
    header: 'noWayBack',
  },
  CrossSellBankingStartIdentityVerification: {
    component: lazyScreen(
      async () => (await stepUps()).CrossSellBankingStartIdentityVerificationScreen,
    ),
    header: 'noWayBack',
  },

  CrossSellBankingManualReview: {
    component: lazyScreen(async () => (await outcomes()).CrossSellBankingManualReviewScreen),
    header: 'ending',
  },
  CrossSellBankingApplicationDenied: {
    component: lazyScreen(async () => (await outcomes()).CrossSellBankingApplicationDeniedScreen),
    header: 'ending',
  },
  CrossSellBankingApplicationError: {
    component: lazyScreen(async () => (await outcomes()).CrossSellBankingApplicationErrorScreen),
    header: 'notice',
  },
};
