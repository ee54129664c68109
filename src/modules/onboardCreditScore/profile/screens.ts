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
      component: lazyScreen(async () => {
        const module = await import('./CreditScoreOnboardingStartApplicationScreen');
        return module.CreditScoreOnboardingStartApplicationScreen;
      }),
      header: 'waiting',
    },
    CreditScoreOnboardingHomeAddressSearchScreen: {
      component: lazyScreen(
        async () => (await address()).CreditScoreOnboardingHomeAddressSearchScreen,
      ),
      header: 'creditScore',
    },
    CreditScoreOnboardingEditHomeAddressScreen: {
      component: lazyScreen(
        async () => (await address()).CreditScoreOnboardingEditHomeAddressScreen,
      ),
      header: 'creditScore',
    },
    CreditScoreOnboardingConfirmHomeAddressScreen: {
      component: lazyScreen(
        async () => (await address()).CreditScoreOnboardingConfirmHomeAddressScreen,
      ),
      header: 'creditScore',
    },
    CreditScoreOnboardingIdentityScreen: {
      component: lazyScreen(async () => (await questions()).CreditScoreOnboardingIdentityScreen),
      header: 'creditScore',
      backgroundColor: 'backgroundSecondary',
    },
    CreditScoreOnboardingReviewScreen: {
      component: lazyScreen(async () => (await questions()).CreditScoreOnboardingReviewScreen),
      header: 'creditScore',
    },
    CreditScoreOnboardingWebApplicationApprovedScreen: {
      component: lazyScreen(async () => {
        const module = await import('../endings/approvedScreens');
        return module.CreditScoreOnboardingWebApplicationApprovedScreen;
      }),
      header: 'own',
      noWayBack: 'always',
    },
    CreditScoreSetPasscodeScreen: {
      component: lazyScreen(
        async () => (await import('../endings/PasscodeScreens')).CreditScoreSetPasscodeScreen,
      ),
      header: 'own',
      noWayBack: 'always',
    },
    CreditScoreOnboardingDeclinedScreen: {
      component: lazyScreen(async () => (await outcomes()).CreditScoreOnboardingDeclinedScreen),
      header: 'ending',
      backgroundColor: 'backgroundSecondary',
      noWayBack: 'always',
    },
    CreditScoreOnboardingExistingUserScreen: {
      component: lazyScreen(async () => (await outcomes()).CreditScoreOnboardingExistingUserScreen),
      header: 'ending',
      backgroundColor: 'backgroundSecondary',
      noWayBack: 'always',
    },
    CreditScoreOnboardingGenericErrorScreen: {
      component: lazyScreen(async () => (await outcomes()).CreditScoreOnboardingGenericErrorScreen),
      header: 'ending',
      backgroundColor: 'backgroundSecondary',
      hasNoTitle: true,
      noWayBack: 'always',
    },
  };
