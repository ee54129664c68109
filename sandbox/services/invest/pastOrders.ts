import type { InvestOrderStatus, InvestTransaction } from '@/domain/invest/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { entriesOf } from '../banking/ledger/ledger.ts';

export type PlacedOrder = InvestTransaction & { status: InvestOrderStatus; symbol: string };

/** Those that the customer's banking activity tells of. */
export const pastOrdersOf = (customer: Customer): PlacedOrder[] =>
  entriesOf(customer).flatMap(({ invest_transaction: order }) =>
    order ? { ...order, status: 'FILLED' as const, symbol: order.symbol ?? 'ALLS' } : [],
  );
