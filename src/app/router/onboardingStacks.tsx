import { lazyScreen } from '@/core/navigation/lazyScreen';
import { creditScoreProfileScreens } from '@/modules/onboardCreditScore/profile/screens';
import { makeOnboardingStack } from '@/modules/onboarding/OnboardingStack';

/** Comes with the stack, so that there is a way out without the network too. */
export { ExitSpeedbumpModal } from '@/components/onboarding/ExitSpeedbumpModal';

const OnboardBanking = lazyScreen(
  () => import('@/modules/onboardBanking/standard/OnboardBankingStack'),
  'OnboardBankingStack',
);

const GrovaneShopper = lazyScreen(
  () => import('@/modules/onboardBanking/shopper/GrovaneShopperStack'),
  'GrovaneShopperStack',
);

const OnboardingWalletStack = lazyScreen(
  () => import('@/modules/onboardWallet/OnboardingWalletStack'),
  'OnboardingWalletStack',
);

const CreditCardOnboarding = lazyScreen(
  () => import('@/modules/onboardCreditCard/newcomer/CreditCardOnboardingStack'),
  'CreditCardOnboardingStack',
);

const CreditBuilderOnboarding = lazyScreen(
  () => import('./CreditBuilderOnboardingStack'),
  'CreditBuilderOnboardingStack',
);

const OnboardingPosLoanStack = lazyScreen(
  () => import('@/modules/onboardPosLoanInApp/OnboardingPosLoanStack'),
  'OnboardingPosLoanStack',
);

const CreditScoreOnboarding = lazyScreen(
  () => import('@/modules/onboardCreditScore/CreditScoreOnboardingStack'),
  'CreditScoreOnboardingStack',
);

/** For whoever came to the partner's desk to send money abroad, and has an account since. */
const GlobalTransfer = lazyScreen(
  () => import('@/modules/globalTransfer/GlobalTransferStack'),
  'GlobalTransferStack',
);

/** Signing up, with every product that has steps of its own. */
export const OnboardingStack = makeOnboardingStack(
  {
    OnboardBanking,
    GrovaneShopper,
    OnboardingWalletStack,
    CreditCardOnboarding,
    CreditBuilderOnboarding,
    OnboardingPosLoanStack,
    CreditScoreOnboarding,
    GlobalTransfer,
  },
  creditScoreProfileScreens,
);
