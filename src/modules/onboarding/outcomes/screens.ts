import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { OnboardingScreens } from '../stack/screens';

const approved = () => import('./approved/ApplicationApprovedScreens');
const support = () => import('./SupportScreens');

export const outcomeScreens: OnboardingScreens = {
  OnboardingApplicationApprovedScreen: {
    component: lazyScreen(approved, 'ApplicationApprovedScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  VantuCashAutoLinkedAccountScreen: {
    component: lazyScreen(approved, 'VantuCashAutoLinkedAccountScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  ApplicationDeniedScreen: {
    component: lazyScreen(
      () => import('./denied/ApplicationDeniedScreen'),
      'ApplicationDeniedScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  ManualReviewRequiredScreen: {
    component: lazyScreen(
      () => import('@/components/onboarding/decisionPages/ManualReviewRequiredScreen'),
      'ManualReviewRequiredScreen',
    ),
    header: 'ending',
    noWayBack: 'always',
  },
  EmployerDataRequestedScreen: {
    component: lazyScreen(support, 'EmployerDataRequestedScreen'),
    header: 'ending',
    noWayBack: 'always',
  },
  ContactCustomerServiceScreen: {
    component: lazyScreen(support, 'ContactCustomerService'),
    header: 'ending',
    noWayBack: 'always',
  },
};
