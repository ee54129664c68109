import type { PointsLedgerEntry } from '@/domain/points/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { addEntry } from './ledger.ts';

const LEAST_CENTS = 10_00;

/** One point for each whole dollar; small purchases earn none. The credit card has terms of its own. */
export const pointsFor = (cents: number): number =>
  cents < LEAST_CENTS ? 0 : Math.floor(cents / 100);

type Purchase = { merchant: string; category: string; cents: number };

const PAID_WITH = { Cash: 'Debit card purchase', Wallet: 'Wallet purchase' };

/** The entry for something that was bought and is settled by now, if it earns any. */
export function earnByPurchase(
  customer: Customer,
  { merchant, category, cents }: Purchase,
  product: keyof typeof PAID_WITH,
): PointsLedgerEntry | undefined {
  const points = pointsFor(cents);
  if (points === 0) return undefined;
  const date = new Date(customer.clock.now()).toISOString();
  return addEntry(customer, {
    entry_type: 'EARN',
    entry_amount: points,
    client_display: {
      entry_title: merchant,
      entry_subtitle: PAID_WITH[product],
      merchant_category: category,
      ledger_entry_product_type: product,
      origin_account: merchant,
      destination_account: 'Tamlo points',
      description: 'Purchase',
      posted_date: date,
    },
  });
}
