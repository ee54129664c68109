import { LoansCardSkeleton } from '@/modules/loans/card/LoansCardSkeleton';
import { PayLaterCardSkeleton } from '@/modules/payLater/PayLaterCardSkeleton';
import { CreditBuilderCardSkeleton } from '../cards/creditBuilder/CreditBuilderCardSkeleton';
import { CreditCardProductCardSkeleton } from '../cards/creditCard/CreditCardProductCardSkeleton';
import { CreditInsightsCardSkeleton } from '../cards/creditInsights/CreditInsightsCardSkeleton';
import { CrewlineCardSkeleton } from '../cards/crewline/CrewlineCardSkeleton';
import { CryptoCardSkeleton } from '../cards/crypto/CryptoCardSkeleton';
import { InvestCardSkeleton } from '../cards/invest/InvestCardSkeleton';
import { WirelessPlanCardSkeleton } from '../cards/wireless/WirelessPlanCardSkeleton';
import type { HomeSection } from './HomeSection';
import { lazySection } from './lazySection';

/** The cards of the other products, in their order. Each keeps its place while it loads. */
export const PRODUCT_SECTIONS: HomeSection[] = [
  {
    key: 'creditCard',
    product: 'showCreditCardCard',
    Section: lazySection(
      () => import('../cards/creditCard/CreditCardCard').then((module) => module.CreditCardCard),
      { eyebrow: 'creditCard', Skeleton: CreditCardProductCardSkeleton },
    ),
  },
  {
    key: 'loans',
    product: 'showPosLoanCard',
    Section: lazySection(
      () => import('@/modules/loans/card/LoansCard').then((module) => module.LoansCard),
      { eyebrow: 'loans', Skeleton: LoansCardSkeleton },
    ),
  },
  {
    key: 'payLater',
    product: 'showPayLaterCard',
    Section: lazySection(
      () => import('@/modules/payLater/PayLaterCard').then((module) => module.PayLaterCard),
      { eyebrow: 'payLater', Skeleton: PayLaterCardSkeleton },
    ),
  },
  {
    key: 'creditBuilder',
    product: 'showCreditBuilderCard',
    Section: lazySection(
      () =>
        import('../cards/creditBuilder/CreditBuilderCard').then(
          (module) => module.CreditBuilderCard,
        ),
      { eyebrow: 'creditBuilder', Skeleton: CreditBuilderCardSkeleton },
    ),
  },
  {
    key: 'creditInsights',
    product: 'showCreditInsightsCard',
    Section: lazySection(
      () =>
        import('../cards/creditInsights/CreditInsightsCard').then(
          (module) => module.CreditInsightsCard,
        ),
      { eyebrow: 'creditInsight', Skeleton: CreditInsightsCardSkeleton },
    ),
  },
  {
    key: 'crypto',
    product: 'showCryptoCard',
    Section: lazySection(
      () => import('../cards/crypto/CryptoCard').then((module) => module.CryptoCard),
      { eyebrow: 'cryptoTitle', Skeleton: CryptoCardSkeleton },
    ),
  },
  {
    key: 'invest',
    product: 'showInvestCard',
    Section: lazySection(
      () => import('../cards/invest/InvestCard').then((module) => module.InvestCard),
      { eyebrow: 'invest', Skeleton: InvestCardSkeleton },
    ),
  },
  {
    key: 'crewline',
    product: 'showCrewlineCard',
    Section: lazySection(
      () => import('../cards/crewline/CrewlineCard').then((module) => module.CrewlineCard),
      { eyebrow: 'vantuCrewlineTitle', Skeleton: CrewlineCardSkeleton },
    ),
  },
  {
    key: 'wireless',
    product: 'showWirelessCard',
    Section: lazySection(
      () =>
        import('../cards/wireless/BalanceWirelessPlanCard').then(
          (module) => module.BalanceWirelessPlanCard,
        ),
      { eyebrow: 'wireless', Skeleton: WirelessPlanCardSkeleton },
    ),
  },
];
