import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toCents } from '../../../framework/money.ts';
import { countFor } from '../../offers/promotions.ts';
import { checkingOf, pocketsOf } from '../pockets/pockets.ts';
import { book } from './ledger.ts';
import { purchaseAt } from './purchaseAt.ts';

export type CardPurchase = { merchant: string; amount: number; category?: string };

const ROUND_UP = {
  category: 'Transfer',
  trn_code: TRN_CODE.ROUND_UP,
  source_type: 'CARD_AUTO_SAVE',
};

/** Something bought with the debit card; what lacks to a whole dollar is saved for those who want it. */
export function buyWithCard(
  customer: Customer,
  { merchant, amount, category = 'Shopping' }: CardPurchase,
) {
  const pockets = pocketsOf(customer);
  const checking = checkingOf(customer);
  if (!checking) return;
  const cents = toCents(amount);
  const purchase = book(customer, checking, { ...purchaseAt(merchant, category), cents: -cents });
  countFor(customer, 'purchases', cents);

  const savings = pockets.find(({ card_auto_save_enabled }) => card_auto_save_enabled);
  const missing = -cents % 100;
  if (!savings || missing === 0) return;
  const change = 100 + missing;
  const roundUp = { ...ROUND_UP, originatingId: purchase.trn_id };
  book(customer, checking, { ...roundUp, description: savings.name, cents: -change });
  book(customer, savings, { ...roundUp, description: 'Round-up', cents: change });
}
