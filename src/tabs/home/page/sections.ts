import type { ComponentType } from 'react';
import { LoansCardSkeleton } from '@/modules/loans/LoansCardSkeleton';
import {
  CreditBuilderCardSkeleton,
  CreditCardProductCardSkeleton,
  CreditInsightsCardSkeleton,
  CrewlineCardSkeleton,
  CryptoCardSkeleton,
  InvestCardSkeleton,
  WirelessPlanCardSkeleton,
} from '../cards/cardSkeletons';
import { PayLaterCardSkeleton } from '../cards/payLater/PayLaterCardSkeleton';
import type { HomeScreenVisibleCards } from './useGetHomeScreenVisibleCards';

type ProductSection = {
  /** Whether the customer holds the product. */
  product: keyof HomeScreenVisibleCards;
  /** As high as the card, whose place it keeps. */
  Skeleton: ComponentType;
};

/** The products below the balance, in their order. Their cards are in `LaterSections`. */
export const PRODUCT_SECTIONS = [
  { product: 'showCreditCardCard', Skeleton: CreditCardProductCardSkeleton },
  { product: 'showPosLoanCard', Skeleton: LoansCardSkeleton },
  { product: 'showPayLaterCard', Skeleton: PayLaterCardSkeleton },
  { product: 'showCreditBuilderCard', Skeleton: CreditBuilderCardSkeleton },
  { product: 'showCreditInsightsCard', Skeleton: CreditInsightsCardSkeleton },
  { product: 'showCryptoCard', Skeleton: CryptoCardSkeleton },
  { product: 'showInvestCard', Skeleton: InvestCardSkeleton },
  { product: 'showCrewlineCard', Skeleton: CrewlineCardSkeleton },
  { product: 'showWirelessCard', Skeleton: WirelessPlanCardSkeleton },
] as const satisfies ProductSection[];

export type ProductWithCard = (typeof PRODUCT_SECTIONS)[number]['product'];
