import type { BankingAvailabilityFlagKey } from '@/domain/banking/availability/availabilityFlags';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import type { CrossSellTrigger } from '@/domain/crossSell/entryPoint';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { isWeb } from '@/platform/os';
import type { CardCustomer } from './useCardCustomer';

/** What cards do that lead to no page by themselves. */
export type CardActions = {
  offerChecking: (trigger: Extract<CrossSellTrigger, `DISCOVER_TAB_${string}`>) => void;
  openGrovane: () => void;
  /** An application for the credit score counts for these cards. */
  creditScoreWanted: () => void;
};

export type CardRule = {
  isFor: (customer: CardCustomer) => boolean;
  /** Parts of the checking account that the card leads to. It waits until they are in service. */
  needs?: BankingAvailabilityFlagKey[];
  isOnPhonesOnly?: boolean;
  card: (customer: CardCustomer, actions: CardActions) => Omit<DiscoverCarouselCard, 'isDark'>;
};

/** The cards that are true for a customer, in the order of their rules. */
export const cardsFor = (
  rules: CardRule[],
  customer: CardCustomer,
  actions: CardActions,
): DiscoverCarouselCard[] =>
  rules
    .filter(
      ({ isFor, needs = [], isOnPhonesOnly }) =>
        isFor(customer) &&
        needs.every((feature) => isBankingFeatureAvailable(customer.features[feature])) &&
        !(isOnPhonesOnly && isWeb()),
    )
    .map(({ card }) => ({ ...card(customer, actions), isDark: true }));
