import { lazyScreen } from '@/core/navigation/lazyScreen';
import { creditScoreProfileScreens } from '@/modules/onboardCreditScore/profile/screens';
import { makeOnboardingStack } from '@/modules/onboarding/OnboardingStack';

/** Comes with the stack, so that there is a way out without the network too. */
export { ExitSpeedbumpModal } from '@/components/onboarding/ExitSpeedbumpModal';

const OnboardBanking = lazyScreen(() =>
  import('@/modules/onboardBanking/standard/OnboardBankingStack').then(
    (module) => module.OnboardBankingStack,
  ),
);

const GrovaneShopper = lazyScreen(() =>
  import('@/modules/onboardBanking/shopper/GrovaneShopperStack').then(
    (module) => module.GrovaneShopperStack,
  ),
);

const OnboardingWalletStack = lazyScreen(() =>
  import('@/modules/onboardWallet/OnboardingWalletStack').then(
    (module) => module.OnboardingWalletStack,
  ),
);

const CreditCardOnboarding = lazyScreen(() =>
  import('@/modules/onboardCreditCard/newcomer/CreditCardOnboardingStack').then(
    (module) => module.CreditCardOnboardingStack,
  ),
);

const CreditBuilderOnboarding = lazyScreen(() =>
  import('./CreditBuilderOnboardingStack').then((module) => module.CreditBuilderOnboardingStack),
);

const OnboardingPosLoanStack = lazyScreen(() =>
  import('@/modules/onboardPosLoanInApp/OnboardingPosLoanStack').then(
    (module) => module.OnboardingPosLoanStack,
  ),
);

const CreditScoreOnboarding = lazyScreen(() =>
  import('@/modules/onboardCreditScore/CreditScoreOnboardingStack').then(
    (module) => module.CreditScoreOnboardingStack,
  ),
);

/** For whoever came to the partner's desk to send money abroad, and has an account since. */
const GlobalTransfer = lazyScreen(() =>
  import('@/modules/globalTransfer/GlobalTransferStack').then(
    (module) => module.GlobalTransferStack,
  ),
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
