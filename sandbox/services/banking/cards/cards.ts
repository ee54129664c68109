import { randomUUID } from 'node:crypto';
import type { BankingDebitCard, MarqetaTokenPair } from '@/domain/banking/debitCards';
import { CARD_ACTIVE } from '../../../../src/domain/banking/debitCards.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { Settling } from '../../../framework/Settling.ts';
import { checkingOf } from '../pockets/pockets.ts';

const cardOf = (card_id: string, last_four: string): BankingDebitCard => ({
  card_id,
  state: CARD_ACTIVE,
  card_token: `card-token-${card_id}`,
  last_four,
});

/** Whoever has the account when someone first asks got its card by mail. */
const cardsOf = perCustomer(
  (customer) =>
    new Settling<BankingDebitCard[]>(
      customer.clock,
      checkingOf(customer) ? [cardOf(`card-${customer.phone}`, '5309')] : [],
    ),
);

const READS_BEFORE_CARD = 1;

/** A card from a store becomes one of the account's a little after it was linked. */
export function adoptStoreCard(customer: Customer, incommId: string, lastFour: string) {
  cardsOf(customer).change((cards) => [cardOf(`store-${incommId}`, lastFour), ...cards], {
    afterReads: READS_BEFORE_CARD,
  });
}

export const cardRoutes: Route[] = [
  get<BankingDebitCard[]>('/cards', ({ customer }) => cardsOf(customer).read()),
  get<MarqetaTokenPair>('/cards/marqeta/onetimeusetoken', ({ customer }) => ({
    one_time_use_token: randomUUID(),
    user_token: `card-user-${customer.phone}`,
  })),
];
