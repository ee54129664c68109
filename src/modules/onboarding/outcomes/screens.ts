import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const approved = () => import('./approved/ApplicationApprovedScreens');
const support = () => import('./SupportScreens');

export const outcomeScreens: OnboardingScreens = {
  OnboardingApplicationApprovedScreen: {
    component: lazyScreen(async () => (await approved()).ApplicationApprovedScreen),
    header: 'ending',
    noWayBack: 'always',
  },
  VantuCashAutoLinkedAccountScreen: {
    component: lazyScreen(async () => (await approved()).VantuCashAutoLinkedAccountScreen),
    header: 'ending',
    noWayBack: 'always',
  },
  ApplicationDeniedScreen: {
    component: lazyScreen(
      async () => (await import('./denied/ApplicationDeniedScreen')).ApplicationDeniedScreen,
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  ManualReviewRequiredScreen: {
    component: lazyScreen(async () => {
      const module = await import(
        '@/components/onboarding/decisionPages/ManualReviewRequiredScreen'
      );
      return module.ManualReviewRequiredScreen;
    }),
    header: 'ending',
    noWayBack: 'always',
  },
  EmployerDataRequestedScreen: {
    component: lazyScreen(async () => (await support()).EmployerDataRequestedScreen),
    header: 'ending',
    noWayBack: 'always',
  },
  ContactCustomerServiceScreen: {
    component: lazyScreen(async () => (await support()).ContactCustomerService),
    header: 'ending',
    noWayBack: 'always',
  },
};
