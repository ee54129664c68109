import { isSameDay } from 'date-fns';
import type { InvestOrderRequest, InvestOrdersPage } from '@/domain/invest/endpoints';
import { calculateEstimatedFees, readSaleFees } from '../../../src/domain/invest/saleFees.ts';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { LateReading } from '../../framework/LateReading.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { plan } from '../banking/calendar.ts';
import { book, bookPending } from '../banking/ledger/ledger.ts';
import {
  holds,
  requireAmount,
  requireFunds,
  requireOwnPocket,
} from '../banking/pockets/pockets.ts';
import { sharedConstants } from '../constants/constants.ts';
import { isExchangeOpen, nextOpening } from '../marketData/exchange.ts';
import { amountOf, toUnits, trade } from '../marketData/holdings.ts';
import { priceNow } from '../marketData/prices.ts';
import { logoOf } from '../points/logoOf.ts';
import { accountOf, requireShare } from './brokerageAccount.ts';
import type { PlacedOrder } from './pastOrders.ts';

/** How often an order is read until it is made, and how long that takes if nobody reads it. */
const READS_UNTIL_MADE = 2;
const MS_UNTIL_MADE = 5000;

/** The cents of an order decide how it ends. */
const IS_CANCELED = 4;
const TAKES_TEN_SECONDS = 6;
const TAKES_A_DAY = 7;
const IS_REJECTED_LATE = 8;
const IS_REJECTED = 9;
const MS_UNTIL_MADE_LATE = 10_000;

/** Orders that are yet to be made: what making them does, and what gives back what they hold. */
type Open = {
  fill: () => void;
  cancel: () => void;
  readsLeft: number;
  symbol: string;
  /** Shares that can't be sold a second time. */
  offered: number;
};
const openOf = perCustomer(() => new Map<string, Open>());

/** The brokerage lists an order a moment after it is placed or taken back. */
const listingOf = perCustomer(({ clock }) => new LateReading<PlacedOrder[]>(clock));

/** Of a recurring buy that the pocket can't spare the money for, the customer learns from the list of orders. */
export function placeOrder(
  customer: Customer,
  request: InvestOrderRequest,
  isRecurring = false,
): PlacedOrder {
  const { order_id, side, symbol, amount, amount_type, pocket_id } = request;
  const account = accountOf(customer);
  const placed = account.orders.find(({ id }) => id === order_id);
  if (placed) return placed;
  if (account.details.status === 'FROZEN') throw typeError(403, 'ACCOUNT_FROZEN');
  const asset = requireShare(symbol);
  const pocket = requireOwnPocket(customer, pocket_id);
  const askedCents = requireAmount(amount);
  const isMissed = isRecurring && !holds(pocket, amount);
  if (side === 'BUY' && !isMissed) requireFunds(pocket, amount);
  const owned = availableShares(customer, symbol);
  const price = priceNow(asset, customer.clock.now());
  const shares = amount_type === 'ALL' ? owned : toUnits(askedCents / price);
  if (side === 'SELL' && (shares === 0 || shares > owned)) {
    throw typeError(422, 'INSUFFICIENT_HOLDING');
  }

  const order: PlacedOrder = {
    id: order_id,
    side,
    symbol,
    status: 'NEW',
    amount,
    transaction_date: new Date(customer.clock.now()).toISOString(),
    client_display: { title: asset.name, description: side === 'BUY' ? 'Buying' : 'Selling' },
    logo: { composite: logoOf(asset.name) },
  };
  listingOf(customer).hold(account.orders);
  account.orders.unshift(order);
  if (isMissed) {
    order.status = 'REJECTED';
    return order;
  }
  const booking = {
    description: asset.name,
    category: 'Transfer',
    trn_code: side === 'BUY' ? TRN_CODE.INVEST_BUY : TRN_CODE.INVEST_SELL,
    source_type: side === 'BUY' ? 'INVEST_BUY' : 'INVEST_SELL',
    invest_transaction: order,
  };
  const pending =
    side === 'BUY' ? bookPending(customer, pocket, { ...booking, cents: -askedCents }) : undefined;
  if (pending) tieTo(order, pending.trnId, 'PendingTransaction');

  const end = (status: PlacedOrder['status']) => {
    order.status = status;
    openOf(customer).delete(order_id);
  };
  openOf(customer).set(order_id, {
    readsLeft: READS_UNTIL_MADE,
    symbol,
    offered: side === 'SELL' ? shares : 0,
    fill() {
      const pays = priceNow(asset, customer.clock.now());
      const wanted = toUnits(askedCents / pays);
      const isAll = side === 'SELL' && (amount_type === 'ALL' || wanted > owned);
      const traded = isAll ? owned : wanted;
      const worth = isAll ? Math.round(traded * pays) : askedCents;
      end('FILLED');
      // What was ordered at night is bought today.
      order.transaction_date = new Date(customer.clock.now()).toISOString();
      order.amount = toDollars(worth);
      order.quantity = traded;
      order.share_price = toDollars(pays);
      order.trade_confirm_file_key = `confirmation-${order_id}`;
      order.client_display = {
        title: asset.name,
        description: `${side === 'BUY' ? 'Bought' : 'Sold'} ${traded.toFixed(3)} shares`,
      };
      trade(account.holdings, symbol, {
        at: customer.clock.now(),
        amount: side === 'BUY' ? traded : -traded,
        paid: worth,
      });
      if (pending) {
        pending.arrive();
        order.type = 'PostedTransaction';
      } else {
        const cents = worth - feeOf(worth, pays);
        tieTo(order, book(customer, pocket, { ...booking, cents }).trn_id, 'PostedTransaction');
      }
      countDayTrade(customer, order);
    },
    cancel() {
      end('CANCELED');
      pending?.cancel();
    },
  });
  // What all shares are worth changes from moment to moment.
  schedule(customer, order, amount_type === 'ALL' ? 0 : askedCents % 100);
  return order;
}

function tieTo(order: PlacedOrder, trn_id: string, type: string) {
  Object.assign(order, { trn_id, trn_sequence_number: 1, type });
}

function schedule(customer: Customer, order: PlacedOrder, lastCents: number) {
  const now = customer.clock.now();
  const open = openOf(customer).get(order.id);
  if (!open) return;
  const reject = () => {
    open.cancel();
    order.status = 'REJECTED';
  };
  if (lastCents === IS_REJECTED) return reject();
  if (lastCents === IS_CANCELED) return open.cancel();
  const isLate = lastCents === TAKES_TEN_SECONDS || lastCents === IS_REJECTED_LATE;
  const isToday = isExchangeOpen(customer) && lastCents !== TAKES_A_DAY;
  if (!isToday || isLate) open.readsLeft = Number.POSITIVE_INFINITY;
  const wait = isLate ? MS_UNTIL_MADE_LATE : MS_UNTIL_MADE;
  plan(customer, isToday ? now + wait : nextOpening(customer), () => {
    if (!openOf(customer).has(order.id)) return;
    if (lastCents === IS_REJECTED_LATE) reject();
    else open.fill();
  });
}

/** In cents. */
function feeOf(worth: number, price: number): number {
  const fees = readSaleFees(sharedConstants.invest?.fee_constants);
  if (!fees) return 0;
  return toCents(
    calculateEstimatedFees({
      ...fees,
      orderAmount: toDollars(worth),
      sharePrice: toDollars(price),
    }),
  );
}

export function boughtToday(customer: Customer, symbol: string): PlacedOrder[] {
  const now = customer.clock.now();
  return accountOf(customer).orders.filter(
    (order) =>
      order.side === 'BUY' &&
      order.symbol === symbol &&
      order.status === 'FILLED' &&
      isSameDay(order.transaction_date ?? 0, now),
  );
}

/** A sale on the day of a buy. */
function countDayTrade(customer: Customer, { side, symbol }: PlacedOrder) {
  const { details } = accountOf(customer);
  if (side !== 'SELL' || boughtToday(customer, symbol).length === 0) return;
  details.pattern_day_trades = (details.pattern_day_trades ?? 0) + 1;
}

/** Without those that an order has offered already. */
export function availableShares(customer: Customer, symbol: string): number {
  const shares = amountOf(accountOf(customer).holdings.get(symbol));
  const offered = [...openOf(customer).values()]
    .filter((order) => order.symbol === symbol)
    .reduce((sum, order) => sum + order.offered, 0);
  return Math.max(0, toUnits(shares - offered));
}

export function readOrder(customer: Customer, orderId = ''): PlacedOrder {
  const open = openOf(customer).get(orderId);
  if (open) {
    open.readsLeft -= 1;
    if (open.readsLeft <= 0) open.fill();
  }
  const order = accountOf(customer).orders.find(({ id }) => id === orderId);
  if (!order) throw notFound('ORDER_NOT_FOUND');
  return order;
}

export function cancelOrder(customer: Customer, orderId = '') {
  const open = openOf(customer).get(orderId);
  if (!open) throw typeError(409, 'ORDER_IS_OVER');
  listingOf(customer).hold(accountOf(customer).orders);
  open.cancel();
}

export function listOrders(
  customer: Customer,
  { symbol, limit = '50', cursor }: Record<string, string | undefined>,
): InvestOrdersPage {
  const orders = listingOf(customer)
    .read(accountOf(customer).orders)
    .filter((order) => !symbol || order.symbol === symbol);
  const start = cursor ? orders.findIndex(({ id }) => id === cursor) + 1 : 0;
  return { transactions: orders.slice(start, start + Number(limit)) };
}
