import { CardState } from '../../../../src/domain/banking/debitCards.ts';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { rewardPurchase, takeBackRewards } from '../../offers/cashBack.ts';
import { countFor } from '../../offers/promotions.ts';
import { payingCardOf } from '../cards/cards.ts';
import { checkingOf, holds, pocketsOf } from '../pockets/pockets.ts';
import { findCoverage } from './coverage.ts';
import { book, entriesOf } from './ledger.ts';
import { purchaseAt } from './purchaseAt.ts';

export type CardPurchase = { merchant: string; amount: number; category?: string };

const ROUND_UP = {
  category: 'Transfer',
  trn_code: TRN_CODE.ROUND_UP,
  source_type: 'CARD_AUTO_SAVE',
};

function hasWorkingCard(customer: Customer) {
  const card = payingCardOf(customer);
  return card !== undefined && card.state !== CardState.Blocked;
}

/**
 * Something bought with the debit card, unless that is declined; what lacks to a whole dollar is saved for
 * those who want it.
 */
export function buyWithCard(
  customer: Customer,
  { merchant, amount, category = 'Shopping' }: CardPurchase,
) {
  const checking = checkingOf(customer);
  const cents = toCents(amount);
  const cover = checking && hasWorkingCard(customer) && findCoverage(customer, checking, cents);
  if (!cover) throw typeError(422, 'CARD_DECLINED');
  const purchase = book(customer, checking, { ...purchaseAt(merchant, category), cents: -cents });
  cover(purchase);
  countFor(customer, 'purchases', cents);
  rewardPurchase(customer, purchase);

  const savings = pocketsOf(customer).find(({ card_auto_save_enabled }) => card_auto_save_enabled);
  const missing = -cents % 100;
  const change = 100 + missing;
  if (!savings || missing === 0 || !holds(checking, toDollars(change))) return;
  const roundUp = { ...ROUND_UP, originatingId: purchase.trn_id };
  book(customer, checking, { ...roundUp, description: savings.name, cents: -change });
  book(customer, savings, { ...roundUp, description: 'Round-up', cents: change });
}

/** The shop gives back what was last bought there, or a part of it. What is disputed comes back by the bank. */
export function refundPurchase(customer: Customer, { merchant, amount }: CardPurchase) {
  const checking = checkingOf(customer);
  const cents = toCents(amount);
  const purchase = entriesOf(customer).find(
    (entry) =>
      entry.trn_code === TRN_CODE.CARD_PURCHASE &&
      entry.is_debit &&
      !entry.is_disputed &&
      entry.type === 'PostedTransaction' &&
      entry.description === merchant &&
      toCents(entry.amount) - (entry.refundedCents ?? 0) >= cents,
  );
  if (!checking || !purchase) throw typeError(422, 'NO_SUCH_PURCHASE');
  takeBackRewards(customer, purchase.trn_id, cents);
  book(customer, checking, {
    ...purchaseAt(merchant, purchase.category),
    client_display: { title: merchant, description: 'Refund' },
    originatingId: purchase.trn_id,
    cents,
  });
}
