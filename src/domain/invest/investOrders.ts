import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestTransaction } from './endpoints';
import './strings';

/** What the lists and the page of an order say of it. */
export function describeInvestOrder(order: Partial<InvestTransaction>) {
  const { status = 'FILLED', side, symbol = '', client_display } = order;
  const name = client_display?.title ?? symbol;
  return {
    name,
    label: side ? templateTs1(LABELS[side], { name }) : name,
    isPending: status === 'NEW',
    canceled: status === 'CANCELED',
    rejected: status === 'REJECTED',
    status: STATUSES[status],
  };
}

const LABELS = { BUY: 'investOrderBuyLabel', SELL: 'investOrderSellLabel' } as const;

const STATUSES = {
  NEW: templateTs1('investPending'),
  FILLED: templateTs1('investOrderStatusFilled'),
  PARTIAL_FILL: templateTs1('investOrderStatusPartial'),
  REJECTED: templateTs1('investTransactionDetailRejected'),
  CANCELED: templateTs1('investTransactionDetailCanceled'),
};
