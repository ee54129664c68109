import { isReplyLost } from '@/core/api/lostReply';
import { LOOKED_FOR } from './commandsForTests';
import { signIn, store, withFate } from './commandsForTests/harness';
import { investor, NORA, trades } from './commandsForTests/investing';

test.each(LOOKED_FOR)('%s', async (_, customer, commands) => {
  await signIn(customer);
  for (const { name, send } of commands) {
    const refusal = await withFate('refused', send);
    const { error } = await withFate('carried out without a reply', send);
    expect({ name, isRefused: refusal.error && !isReplyLost(refusal.error), error }).toEqual({
      name,
      isRefused: true,
      error: undefined,
    });
  }
});

test('a buy of shares that repeats is set up once, and once more for whoever wants two', async () => {
  await signIn(NORA);
  const order = {
    ...investor,
    user_id: NORA.userId,
    pocket_id: `pocket-checking-${NORA.userId}`,
    symbol: 'GRV',
    amount: 10,
    frequency: 'WEEKLY',
    side: 'BUY',
    type: 'MARKET',
  } as const;
  for (const count of [1, 2]) {
    const { data } = await withFate('carried out without a reply', () =>
      store.dispatch(trades.createInvestRecurringOrder.initiate(order, { track: false })),
    );
    const { recurring_orders } = await store
      .dispatch(
        trades.getInvestRecurringOrders.initiate(investor, {
          subscribe: false,
          forceRefetch: true,
        }),
      )
      .unwrap();
    expect(recurring_orders).toHaveLength(count);
    expect(recurring_orders.at(-1)?.id).toBe(data?.id);
  }
});
