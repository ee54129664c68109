import type { ComponentType } from 'react';
import { LoansCardSkeleton } from '@/modules/loans/card/LoansCardSkeleton';
import { BankingAlertBanner } from '../banners/BankingAlertBanner';
import { BankingCard } from '../cards/banking/BankingCard';
import { CreditBuilderCardSkeleton } from '../cards/creditBuilder/CreditBuilderCardSkeleton';
import { CreditCardProductCardSkeleton } from '../cards/creditCard/CreditCardProductCardSkeleton';
import { CreditInsightsCardSkeleton } from '../cards/creditInsights/CreditInsightsCardSkeleton';
import { CrewlineCardSkeleton } from '../cards/crewline/CrewlineCardSkeleton';
import { CryptoCardSkeleton } from '../cards/crypto/CryptoCardSkeleton';
import { InvestCardSkeleton } from '../cards/invest/InvestCardSkeleton';
import type { HomeScreenVisibleCards } from '../cards/useGetHomeScreenVisibleCards';
import { lazySection } from './lazySection';

type HomeSection = {
  key: string;
  /** Shows it only to customers who hold the product; other parts decide by themselves. */
  product?: keyof HomeScreenVisibleCards;
  Section: ComponentType;
};

/**
 * What the home screen holds, in this order. All below the first card comes as a `lazySection`, so that
 * the balance never waits for their code.
 */
export const HOME_SECTIONS: HomeSection[] = [
  { key: 'alert', Section: BankingAlertBanner },
  { key: 'banking', product: 'showBankingCard', Section: BankingCard },
  {
    key: 'bulletins',
    Section: lazySection(() =>
      import('../bulletins/HomeBulletins').then((module) => module.HomeBulletins),
    ),
  },
  {
    key: 'tasks',
    Section: lazySection(() =>
      import('@/modules/homeTasks/HomeTasks').then((module) => module.HomeTasks),
    ),
  },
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
    Section: lazySection(() =>
      import('../cards/wireless/BalanceWirelessPlanCard').then(
        (module) => module.BalanceWirelessPlanCard,
      ),
    ),
  },
  {
    key: 'creditCardFirstSteps',
    product: 'showCreditCardCard',
    Section: lazySection(() =>
      import('../cards/creditCard/CreditCardFirstSteps').then(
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
      import('../cards/crypto/CryptoWelcomePromoCard').then(
        (module) => module.CryptoWelcomePromoCard,
      ),
    ),
  },
  {
    key: 'walletWelcomeBonus',
    Section: lazySection(() =>
      import('../tiles/PointsWalletPromotionTile').then(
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
