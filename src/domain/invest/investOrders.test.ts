import type { InvestTransaction } from './endpoints';
import { describeInvestOrder } from './investOrders';

test.each<[string, Partial<InvestTransaction>, string]>([
  ['made in full', { quantity: 0.28, share_price: 180.5 }, 'Completed'],
  ['rejected before anything was bought', { status: 'REJECTED' }, 'Rejected'],
  [
    'canceled after a part was bought',
    { status: 'CANCELED', quantity: 0.2, share_price: 180.5 },
    'Partly completed',
  ],
  [
    'rejected after a part was bought',
    { status: 'REJECTED', quantity: 0.2, share_price: 180.5 },
    'Partly completed',
  ],
])('an order for shares that was %s says so', (_, order, status) => {
  const { canceled, rejected, ...described } = describeInvestOrder({ side: 'BUY', ...order });
  expect(described.status).toBe(status);
  // What is struck out reads as if no money had moved.
  expect(canceled || rejected).toBe(status === 'Rejected');
});
