import { randomUUID } from 'node:crypto';
import type {
  InvestRecurringOrderDetails,
  NewInvestRecurringOrder,
} from '@/domain/invest/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { ApiError, notFound, typeError } from '../../framework/ApiError.ts';
import { checkingOf, pocketOf, requireAmount } from '../banking/pockets/pockets.ts';
import { isFrequency, repeatBuy } from '../crypto/recurringOrders.ts';
import { isExchangeOpen } from '../marketData/exchange.ts';
import { logoOf } from '../points/logoOf.ts';
import { accountOf, requireShare } from './brokerageAccount.ts';
import { placeOrder } from './orders.ts';

/** Becomes active once it is looked at. */
export function createRecurring(
  customer: Customer,
  wanted: NewInvestRecurringOrder,
  idempotency_key?: string,
): InvestRecurringOrderDetails {
  const { name } = requireShare(wanted.symbol);
  requireAmount(wanted.amount);
  if (!isFrequency(wanted.frequency)) throw typeError(400, 'INVALID_PLAN');
  const order: InvestRecurringOrderDetails = {
    ...wanted,
    id: randomUUID(),
    status: 'PENDING',
    idempotency_key,
    name,
    logo: { composite: logoOf(name) },
  };
  accountOf(customer).recurring.push(order);
  repeatBuy(
    customer,
    { frequency: wanted.frequency, start: customer.clock.now() },
    () => accountOf(customer).recurring.includes(order),
    () => buy(customer, order),
  );
  return { ...order };
}

/** An account that can't spare the money misses one. */
function buy(customer: Customer, order: InvestRecurringOrderDetails) {
  const { account_id, symbol, amount, pocket_id } = order;
  const pocket = pocketOf(customer, pocket_id) ?? checkingOf(customer);
  try {
    placeOrder(customer, {
      order_id: randomUUID(),
      ...{ account_id, symbol, amount, type: 'MARKET', side: 'BUY', source: 'POCKET' },
      pocket_id: pocket?.pocket_id ?? '',
      amount_type: 'NOTIONAL',
      placed_outside_market_hours: !isExchangeOpen(customer),
    });
  } catch (error) {
    if (!(error instanceof ApiError)) throw error;
  }
}

export function readRecurring(customer: Customer, id = ''): InvestRecurringOrderDetails {
  const order = accountOf(customer).recurring.find((one) => one.id === id);
  if (!order) throw notFound('RECURRING_ORDER_NOT_FOUND');
  const reply = { ...order };
  order.status = 'ACTIVE';
  return reply;
}

export function endRecurring(customer: Customer, id = '') {
  const { recurring } = accountOf(customer);
  const index = recurring.findIndex((one) => one.id === id);
  if (index < 0) throw notFound('RECURRING_ORDER_NOT_FOUND');
  recurring.splice(index, 1);
}
