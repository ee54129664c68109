import { randomUUID } from 'node:crypto';
import { addDays, addMonths, isSameDay, parseISO } from 'date-fns';
import type { CryptoRecurringOrder, NewCryptoRecurringOrder } from '@/domain/crypto/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { ApiError, notFound, typeError } from '../../framework/ApiError.ts';
import { plan } from '../banking/calendar.ts';
import { requireAmount, requireOwnPocket } from '../banking/pockets/pockets.ts';
import { accountOf, requireCoin } from './cryptoAccount.ts';
import { placeOrder } from './orders.ts';
import { quoteOrder } from './quotes.ts';

/** When a buy is made again. */
export const NEXT: Record<NewCryptoRecurringOrder['frequency'], (date: number | Date) => Date> = {
  MONTHLY: (date) => addMonths(date, 1),
  BI_WEEKLY: (date) => addDays(date, 14),
  WEEKLY: (date) => addDays(date, 7),
  DAILY: (date) => addDays(date, 1),
};

/** One for each order that it is set up with. */
export function createRecurring(
  customer: Customer,
  wanted: NewCryptoRecurringOrder,
): CryptoRecurringOrder {
  const { recurring } = accountOf(customer);
  const known = recurring.find(({ quote_id }) => quote_id === wanted.quote_id);
  if (known) return known;
  requireOwnPocket(customer, wanted.pocket_id);
  requireCoin(wanted.target_currency);
  requireAmount(wanted.purchase_amount);
  const next = NEXT[wanted.frequency];
  const start = parseISO(wanted.start_date);
  if (!next || Number.isNaN(start.getTime())) throw typeError(400, 'INVALID_PLAN');

  const order: CryptoRecurringOrder = {
    recurring_order_id: randomUUID(),
    pocket_id: wanted.pocket_id,
    target_currency: wanted.target_currency,
    purchase_amount: wanted.purchase_amount,
    frequency: wanted.frequency,
    start_date: wanted.start_date,
    quote_id: wanted.quote_id,
    status: 'ACTIVE',
  };
  recurring.push(order);
  // The order that it comes with is the first of them where both are of the same day.
  const first = isSameDay(start, customer.clock.now()) ? next(customer.clock.now()) : start;
  planNext(customer, order, first, next);
  return order;
}

function planNext(
  customer: Customer,
  order: CryptoRecurringOrder,
  date: Date,
  next: (date: number | Date) => Date,
) {
  plan(customer, date.getTime(), (at) => {
    if (order.status !== 'ACTIVE') return;
    planNext(customer, order, next(at), next);
    buy(customer, order);
  });
}

/** A pocket that can't spare the money misses one. */
function buy(
  customer: Customer,
  { pocket_id, target_currency, purchase_amount }: CryptoRecurringOrder,
) {
  try {
    const { quote_id } = quoteOrder(customer, {
      amount: purchase_amount,
      currency: 'USD',
      source: { currency: 'USD', type: 'POCKET', source_id: pocket_id },
      destination: { currency: target_currency, type: 'CRYPTOCURRENCY', destination_id: pocket_id },
    });
    placeOrder(customer, quote_id, 'RECURRING');
  } catch (error) {
    if (!(error instanceof ApiError)) throw error;
  }
}

export function cancelRecurring(customer: Customer, id = '') {
  const order = accountOf(customer).recurring.find(
    ({ recurring_order_id, status }) => recurring_order_id === id && status === 'ACTIVE',
  );
  if (!order) throw notFound('RECURRING_ORDER_NOT_FOUND');
  order.status = 'CANCELED';
}
