import type { BankingAvailabilityFlagKey } from '@/domain/banking/availability/availabilityFlags';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { isWeb } from '@/platform/os';
import type { CardActions } from './useCardActions';
import type { DiscoverCustomer } from './useDiscoverCustomer';

/** One thing that Discover has for a customer, as a card or as a large tile. */
export type CardRule<Card> = {
  /** Who may be offered a product is asked of its `mayBeOffered…`. */
  isFor: (customer: DiscoverCustomer) => boolean;
  /** Parts of the checking account that the card leads to. It waits until they are in service. */
  needs?: BankingAvailabilityFlagKey[];
  isOnPhonesOnly?: boolean;
  card: (customer: DiscoverCustomer, actions: CardActions) => Card;
};

/** The cards that are true for a customer, in the order of their rules. */
export const cardsFor = <Card>(
  rules: CardRule<Card>[],
  customer: DiscoverCustomer,
  actions: CardActions,
): Card[] =>
  rules
    .filter(
      ({ isFor, needs = [], isOnPhonesOnly }) =>
        isFor(customer) &&
        needs.every((feature) => isBankingFeatureAvailable(customer.features[feature])) &&
        !(isOnPhonesOnly && isWeb()),
    )
    .map(({ card }) => card(customer, actions));
