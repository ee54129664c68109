import type { ComponentType } from 'react';
import { LoansCardSkeleton } from '@/modules/loans/LoansCardSkeleton';
import { PayLaterCardSkeleton } from '@/modules/payLater/PayLaterCardSkeleton';
import { BankingAlertBanner } from '../banners/BankingAlertBanner';
import { BankingCard } from '../cards/banking/BankingCard';
import {
  CreditBuilderCardSkeleton,
  CreditCardProductCardSkeleton,
  CreditInsightsCardSkeleton,
  CrewlineCardSkeleton,
  CryptoCardSkeleton,
  InvestCardSkeleton,
  WirelessPlanCardSkeleton,
} from '../cards/cardSkeletons';
import { CashAdvanceTuckUnder } from '../cards/cashAdvance/CashAdvanceTuckUnder';
import { lazySection } from './lazySection';
import type { HomeScreenVisibleCards } from './useGetHomeScreenVisibleCards';

export type HomeSection = {
  key: string;
  /** Shows it only to customers who hold the product; other parts decide by themselves. */
  product?: keyof HomeScreenVisibleCards;
  Section: ComponentType;
};

/** The balance and what stands with it. All below comes as a `lazySection`, so that it never waits. */
export const TOP_SECTIONS: HomeSection[] = [
  { key: 'alert', Section: BankingAlertBanner },
  { key: 'banking', product: 'showBankingCard', Section: BankingCard },
  { key: 'cashAdvance', product: 'showBankingCard', Section: CashAdvanceTuckUnder },
  {
    key: 'bulletins',
    Section: lazySection(() =>
      import('../bulletins/HomeBulletins').then((module) => module.HomeBulletins),
    ),
  },
];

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
      () => import('@/modules/loans/LoansCard').then((module) => module.LoansCard),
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
      () => import('../cards/markets/CryptoCard').then((module) => module.CryptoCard),
      { eyebrow: 'cryptoTitle', Skeleton: CryptoCardSkeleton },
    ),
  },
  {
    key: 'invest',
    product: 'showInvestCard',
    Section: lazySection(
      () => import('../cards/markets/InvestCard').then((module) => module.InvestCard),
      { eyebrow: 'invest', Skeleton: InvestCardSkeleton },
    ),
  },
  {
    key: 'crewline',
    product: 'showCrewlineCard',
    Section: lazySection(
      () => import('../cards/CrewlineCard').then((module) => module.CrewlineCard),
      { eyebrow: 'vantuCrewlineTitle', Skeleton: CrewlineCardSkeleton },
    ),
  },
  {
    key: 'wireless',
    product: 'showWirelessCard',
    Section: lazySection(
      () =>
        import('../cards/BalanceWirelessPlanCard').then((module) => module.BalanceWirelessPlanCard),
      { eyebrow: 'wireless', Skeleton: WirelessPlanCardSkeleton },
    ),
  },
];

/** What the customer could take up, at the end of the page. */
export const OFFER_SECTIONS: HomeSection[] = [
  {
    key: 'creditCardFirstSteps',
    product: 'showCreditCardCard',
    Section: lazySection(() =>
      import('../cards/creditCard/CreditCardActivationChecklist').then(
        (module) => module.CreditCardFirstSteps,
      ),
    ),
  },
  {
    key: 'creditInsightsUnlock',
    Section: lazySection(() =>
      import('../cards/creditInsights/CreditInsightsUnlockCard').then(
        (module) => module.CreditInsightsUnlockCard,
      ),
    ),
  },
  {
    key: 'cryptoWelcomePromo',
    Section: lazySection(() =>
      import('../cards/markets/CryptoWelcomePromoCard').then(
        (module) => module.CryptoWelcomePromoCard,
      ),
    ),
  },
  {
    key: 'walletWelcomeBonus',
    Section: lazySection(() =>
      import('../cards/PointsWalletPromotionTile').then(
        (module) => module.PointsWalletPromotionTile,
      ),
    ),
  },
  {
    key: 'discoverMore',
    Section: lazySection(() =>
      import('../cards/discoverMore/DiscoverMore').then((module) => module.DiscoverMore),
    ),
  },
];
