/*
 * Keeps a customer's repeating share purchases and carries them out as market orders. Creating one
 * stores it in the account's recurring list and hands repeatBuy the days, a check that the order
 * is still listed, and the purchase itself. Ending one takes it off that list, which makes the
 * check fail. Both changes to the list first call hold on the listing that listRecurring reads
 * from.
 */
import { randomUUID } from 'node:crypto';
import { isLastDayOfMonth, lastDayOfMonth } from 'date-fns';
import type {
  InvestOrderRequest,
  InvestRecurringFrequency,
  InvestRecurringOrderDetails,
  NewInvestRecurringOrder,
} from '@/domain/invest/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { ApiError, notFound, typeError } from '../../framework/ApiError.ts';
import { timeInSeries } from '../../framework/bankTime.ts';
import { LateReading } from '../../framework/LateReading.ts';
import { perCustomer } from '../../framework/perState.ts';
import { checkingOf, pocketOf, requireAmount } from '../banking/pockets/pockets.ts';
import { EVERY, isFrequency, repeatBuy } from '../crypto/recurringOrders.ts';
import { isExchangeOpen, nextOpening } from '../marketData/exchange.ts';
import { logoOf } from '../points/logoOf.ts';
import { accountOf, requireShare } from './brokerageAccount.ts';
import { placeOrder } from './orders.ts';

/** The list follows a change a moment later. */
const listingOf = perCustomer(({ clock }) => new LateReading<InvestRecurringOrderDetails[]>(clock));

export const listRecurring = (customer: Customer) =>
  listingOf(customer).read(accountOf(customer).recurring);

/** Becomes active once it is looked at. */
export function createRecurring(
  customer: Customer,
  wanted: NewInvestRecurringOrder,
): InvestRecurringOrderDetails {
  // The checks come before the first change, so a refused request leaves nothing in the list.
  const { name } = requireShare(wanted.symbol);
  requireAmount(wanted.amount);
  if (!isFrequency(wanted.frequency)) throw typeError(400, 'INVALID_PLAN');
  const order: InvestRecurringOrderDetails = {
    ...wanted,
    id: randomUUID(),
    status: 'PENDING',
    name,
    logo: { composite: logoOf(name) },
  };
  listingOf(customer).hold(accountOf(customer).recurring);
  accountOf(customer).recurring.push(order);
  // The check looks for this very object, so the list must keep it and not a copy with the same
  // id.
  repeatBuy(
    customer,
    { dayAt: daysOf(customer, wanted.frequency), next: 1 },
    () => accountOf(customer).recurring.includes(order),
    () => buy(customer, order),
  );
  return { ...order };
}

/** The days are counted from that of the first order, which waits for the exchange to open. */
function daysOf(customer: Customer, frequency: InvestRecurringFrequency) {
  const first = isExchangeOpen(customer) ? customer.clock.now() : nextOpening(customer);
  // Settled once, from the first day. If that is 30 April, a later day that falls in May becomes
  // 31 May.
  const isAtMonthsEnd = frequency === 'MONTHLY' && isLastDayOfMonth(first);
  return (count: number) => {
    const day = timeInSeries(first, EVERY[frequency], count);
    return isAtMonthsEnd ? lastDayOfMonth(day) : day;
  };
}

/** A daily one is made on the days of the exchange. */
function buy(customer: Customer, order: InvestRecurringOrderDetails) {
  // The day is skipped, not put off until the exchange opens.
  if (order.frequency === 'DAILY' && !isExchangeOpen(customer)) return;
  const { account_id, symbol, amount, pocket_id } = order;
  const pocket = pocketOf(customer, pocket_id) ?? checkingOf(customer);
  try {
    const request: InvestOrderRequest = {
      order_id: randomUUID(),
      account_id,
      symbol,
      amount,
      type: 'MARKET',
      side: 'BUY',
      source: 'POCKET',
      pocket_id: pocket?.pocket_id ?? '',
      amount_type: 'NOTIONAL',
      placed_outside_market_hours: !isExchangeOpen(customer),
    };
    placeOrder(customer, request, true);
  } catch (error) {
    // An order refused with an ApiError is dropped without a trace here, while other errors go on
    // to the caller.
    if (!(error instanceof ApiError)) throw error;
  }
}

export function readRecurring(customer: Customer, id = ''): InvestRecurringOrderDetails {
  const order = accountOf(customer).recurring.find((one) => one.id === id);
  if (!order) throw notFound('RECURRING_ORDER_NOT_FOUND');
  // Copied before the status changes, so the first look still answers PENDING and the next one
  // ACTIVE.
  const reply = { ...order };
  order.status = 'ACTIVE';
  return reply;
}

export function endRecurring(customer: Customer, id = '') {
  const { recurring } = accountOf(customer);
  const index = recurring.findIndex((one) => one.id === id);
  if (index < 0) throw notFound('RECURRING_ORDER_NOT_FOUND');
  listingOf(customer).hold(recurring);
  recurring.splice(index, 1);
}
