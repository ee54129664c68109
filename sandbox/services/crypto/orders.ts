import { randomUUID } from 'node:crypto';
import type { CryptoOrder } from '@/domain/crypto/endpoints';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { book, bookPending } from '../banking/ledger/ledger.ts';
import { holds, requireFunds, requirePocket } from '../banking/pockets/pockets.ts';
import { amountOf, trade } from '../marketData/holdings.ts';
import { accountOf, requireCoin } from './cryptoAccount.ts';
import { isExpired, type Quote, requireQuote } from './quotes.ts';

/** The cents that were asked for choose how an order ends. */
const TAKES_TEN_SECONDS = 6;
const TAKES_A_DAY = 7;
const IS_CANCELED_LATE = 8;
const IS_CANCELED = 9;

/** Of those that aren't made at once. */
const MS_UNTIL_OVER: Record<number, number | undefined> = {
  [TAKES_TEN_SECONDS]: 10_000,
  [TAKES_A_DAY]: DAY_IN_MS,
  [IS_CANCELED_LATE]: 10_000,
};

export const findOrder = (customer: Customer, orderId = ''): CryptoOrder => {
  const order = accountOf(customer).orders.find(({ order_id }) => order_id === orderId);
  if (!order) throw notFound('ORDER_NOT_FOUND');
  return order;
};

/**
 * Until its quote expires, an order is made as often as it is asked for. Of a recurring buy that the pocket can't spare
 * the money for, the customer learns from the list of orders.
 */
export function placeOrder(customer: Customer, quoteId: string, order_type = 'SINGLE') {
  const { orders } = accountOf(customer);
  const quote = requireQuote(customer, quoteId);
  if (isExpired(customer, quote)) throw typeError(422, 'QUOTE_EXPIRED');
  const { isBuy, symbol, pocketId, coins, totalCents, reply, askedCents } = quote;
  const pocket = requirePocket(customer, pocketId);
  const isMissed = order_type === 'RECURRING' && !holds(pocket, reply.total_amount);
  if (isBuy && !isMissed) requireFunds(pocket, reply.total_amount);
  const owned = amountOf(accountOf(customer).holdings.get(symbol));
  if (!isBuy && coins > owned) throw typeError(422, 'INSUFFICIENT_HOLDING');

  const order: CryptoOrder = {
    order_id: randomUUID(),
    quote_id: quoteId,
    order_type,
    status: 'SETTLED',
    source: { currency: reply.source.currency, type: reply.source.type },
    destination: { currency: reply.destination.currency, type: reply.destination.type },
    total_amount: toDollars(totalCents),
    created_at: new Date(customer.clock.now()).toISOString(),
  };
  orders.unshift(order);
  if (isMissed || askedCents % 100 === IS_CANCELED) order.status = 'CANCELED';
  else moveMoney(customer, quote, order);
  return order;
}

function moveMoney(customer: Customer, quote: Quote, order: CryptoOrder) {
  const { isBuy, symbol, pocketId, coins, totalCents, askedCents } = quote;
  const pocket = requirePocket(customer, pocketId);
  const booking = {
    description: requireCoin(symbol).name,
    category: 'Investments',
    trn_code: isBuy ? TRN_CODE.CRYPTO_BUY : TRN_CODE.CRYPTO_SELL,
    source_type: isBuy ? 'CRYPTOCURRENCY_BUY' : 'CRYPTOCURRENCY_SELL',
    crypto_details: { order_type: order.order_type },
    crypto_order: order,
    cents: isBuy ? -totalCents : totalCents,
  };
  const move = (amount: number) => {
    const lot = { at: customer.clock.now(), amount, paid: totalCents };
    trade(accountOf(customer).holdings, symbol, lot);
  };
  // Coins that are sold leave at once; those that are bought come with the order's end.
  if (!isBuy) move(-coins);
  const wait = MS_UNTIL_OVER[askedCents % 100];
  if (wait === undefined) {
    order.finxact_transaction_id = book(customer, pocket, booking).trn_id;
    if (isBuy) move(coins);
    return;
  }
  order.status = 'IN_PROGRESS';
  const pending = bookPending(customer, pocket, booking);
  order.finxact_transaction_id = pending.trnId;
  plan(customer, customer.clock.now() + wait, () => {
    if (askedCents % 100 === IS_CANCELED_LATE) {
      pending.cancel();
      order.status = 'CANCELED';
      if (!isBuy) move(coins);
      return;
    }
    pending.arrive();
    order.status = 'SETTLED';
    if (isBuy) move(coins);
  });
}
