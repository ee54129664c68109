import { randomUUID } from 'node:crypto';
import { parseISO, setHours, startOfDay } from 'date-fns';
import type { CryptoRecurringOrder, NewCryptoRecurringOrder } from '@/domain/crypto/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { ApiError, notFound, typeError } from '../../framework/ApiError.ts';
import { dayOf, timeInSeries } from '../../framework/bankTime.ts';
import { LateReading } from '../../framework/LateReading.ts';
import { perCustomer } from '../../framework/perState.ts';
import { plan } from '../banking/calendar.ts';
import { requireAmount, requireOwnPocket } from '../banking/pockets/pockets.ts';
import { accountOf, requireCoin } from './cryptoAccount.ts';
import { placeOrder } from './orders.ts';
import { quoteOrder } from './quotes.ts';

type Frequency = NewCryptoRecurringOrder['frequency'];

export const EVERY: Record<Frequency, { days: number } | { months: number }> = {
  MONTHLY: { months: 1 },
  BI_WEEKLY: { days: 14 },
  WEEKLY: { days: 7 },
  DAILY: { days: 1 },
};

export const isFrequency = (frequency: string): frequency is Frequency => frequency in EVERY;

/** By then the exchange is open, and whoever looks on the day itself sees the buy made. */
const HOUR_OF_BUYS = 10;

/** Buys on each day of a plan, until that is no longer active. Those before `next` are already made. */
export function repeatBuy(
  customer: Customer,
  { dayAt, next }: { dayAt: (count: number) => Date; next: number },
  isActive: () => boolean,
  buy: () => void,
) {
  plan(customer, setHours(startOfDay(dayAt(next)), HOUR_OF_BUYS).getTime(), () => {
    if (!isActive()) return;
    repeatBuy(customer, { dayAt, next: next + 1 }, isActive, buy);
    buy();
  });
}

/** The list follows a change a moment later. */
const listingOf = perCustomer(({ clock }) => new LateReading<CryptoRecurringOrder[]>(clock));

export const listRecurring = (customer: Customer) =>
  listingOf(customer).read(accountOf(customer).recurring);

export function createRecurring(
  customer: Customer,
  wanted: NewCryptoRecurringOrder,
): CryptoRecurringOrder {
  const { recurring } = accountOf(customer);
  requireOwnPocket(customer, wanted.pocket_id);
  requireCoin(wanted.target_currency);
  requireAmount(wanted.purchase_amount);
  const start = parseISO(wanted.start_date);
  if (!isFrequency(wanted.frequency) || Number.isNaN(start.getTime()))
    throw typeError(400, 'INVALID_PLAN');

  const order: CryptoRecurringOrder = {
    recurring_order_id: randomUUID(),
    pocket_id: wanted.pocket_id,
    target_currency: wanted.target_currency,
    purchase_amount: wanted.purchase_amount,
    frequency: wanted.frequency,
    start_date: wanted.start_date,
    status: 'ACTIVE',
  };
  listingOf(customer).hold(recurring);
  recurring.push(order);
  const dayAt = (count: number) => timeInSeries(start, EVERY[wanted.frequency], count);
  let next = 0;
  order.next_date = dayOf(dayAt(next));
  repeatBuy(
    customer,
    { dayAt, next },
    () => order.status === 'ACTIVE',
    () => {
      next += 1;
      order.next_date = dayOf(dayAt(next));
      buy(customer, order);
    },
  );
  return order;
}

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
  listingOf(customer).hold(accountOf(customer).recurring);
  order.status = 'CANCELED';
}
