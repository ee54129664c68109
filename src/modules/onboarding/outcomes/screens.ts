import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const approved = () => import('./approved/ApplicationApprovedScreens');
const support = () => import('./SupportScreens');

export const outcomeScreens: OnboardingScreens = {
  OnboardingApplicationApprovedScreen: {
    component: lazyScreen(async () => (await approved()).ApplicationApprovedScreen),
    header: 'ending',
  },
  VantuCashAutoLinkedAccountScreen: {
    component: lazyScreen(async () => (await approved()).VantuCashAutoLinkedAccountScreen),
    header: 'ending',
  },
  ApplicationDeniedScreen: {
    component: lazyScreen(
      async () => (await import('./denied/ApplicationDeniedScreen')).ApplicationDeniedScreen,
    ),
    header: 'ending',
  },
  ManualReviewRequiredScreen: {
    component: lazyScreen(async () => (await support()).ManualReviewRequiredScreen),
    header: 'ending',
  },
  EmployerDataRequestedScreen: {
    component: lazyScreen(async () => (await support()).EmployerDataRequestedScreen),
    header: 'ending',
  },
  ContactCustomerServiceScreen: {
    component: lazyScreen(async () => (await support()).ContactCustomerService),
    header: 'ending',
  },
  IdentityVerificationSoftStepUpScreen: {
    component: lazyScreen(
      async () => (await support()).OnboardingIdentityVerificationSoftStepUpScreen,
    ),
    header: 'ending',
  },
};
