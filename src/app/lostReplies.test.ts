import { isReplyLost } from '@/core/api/lostReply';
import { investor, NORA, setFate, signIn, store, trades, VISITS } from './commandsForTests';

test.each(VISITS)('%s', async (_, customer, commands) => {
  await signIn(customer);
  for (const { name, send } of commands) {
    setFate('refused');
    const refusal = await send();
    setFate('carried out without a reply');
    const { error } = await send();
    setFate('heard');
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
  setFate('carried out without a reply');
  for (const count of [1, 2]) {
    const { data } = await store.dispatch(
      trades.createInvestRecurringOrder.initiate(order, { track: false }),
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
  setFate('heard');
});
