import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditScoreProfileRoutes } from '../routes';

const address = () => import('./homeAddressScreens');
const questions = () => import('./identityAndReviewScreens');
const outcomes = () => import('../endings/outcomeScreens');

/** The questions to those of whom something is known: to begin with their names and e-mail addresses. */
export const creditScoreProfileScreens: ApplicationPages<CreditScoreProfileRoutes, 'creditScore'> =
  {
    CreditScoreOnboardingStartApplicationScreen: {
      component: lazyScreen(
        () => import('./CreditScoreOnboardingStartApplicationScreen'),
        'CreditScoreOnboardingStartApplicationScreen',
      ),
      header: 'waiting',
    },
    CreditScoreOnboardingHomeAddressSearchScreen: {
      component: lazyScreen(address, 'CreditScoreOnboardingHomeAddressSearchScreen'),
      header: 'creditScore',
    },
    CreditScoreOnboardingEditHomeAddressScreen: {
      component: lazyScreen(address, 'CreditScoreOnboardingEditHomeAddressScreen'),
      header: 'creditScore',
    },
    CreditScoreOnboardingConfirmHomeAddressScreen: {
      component: lazyScreen(address, 'CreditScoreOnboardingConfirmHomeAddressScreen'),
      header: 'creditScore',
    },
    CreditScoreOnboardingIdentityScreen: {
      component: lazyScreen(questions, 'CreditScoreOnboardingIdentityScreen'),
      header: 'creditScore',
      backgroundColor: 'backgroundSecondary',
    },
    CreditScoreOnboardingReviewScreen: {
      component: lazyScreen(questions, 'CreditScoreOnboardingReviewScreen'),
      header: 'creditScore',
    },
    CreditScoreOnboardingWebApplicationApprovedScreen: {
      component: lazyScreen(
        () => import('../endings/approvedScreens'),
        'CreditScoreOnboardingWebApplicationApprovedScreen',
      ),
      header: 'own',
      noWayBack: 'always',
    },
    CreditScoreSetPasscodeScreen: {
      component: lazyScreen(
        () => import('../endings/PasscodeScreens'),
        'CreditScoreSetPasscodeScreen',
      ),
      header: 'own',
      noWayBack: 'always',
    },
    CreditScoreOnboardingDeclinedScreen: {
      component: lazyScreen(outcomes, 'CreditScoreOnboardingDeclinedScreen'),
      header: 'ending',
      backgroundColor: 'backgroundSecondary',
      noWayBack: 'always',
    },
    CreditScoreOnboardingExistingUserScreen: {
      component: lazyScreen(outcomes, 'CreditScoreOnboardingExistingUserScreen'),
      header: 'ending',
      backgroundColor: 'backgroundSecondary',
      noWayBack: 'always',
    },
    CreditScoreOnboardingGenericErrorScreen: {
      component: lazyScreen(outcomes, 'CreditScoreOnboardingGenericErrorScreen'),
      header: 'ending',
      backgroundColor: 'backgroundSecondary',
      hasNoTitle: true,
      noWayBack: 'always',
    },
  };
