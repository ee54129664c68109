/*
 * Checks how often the queries on screen are read again after a one-time transfer that is accepted
 * or refused. `send` fills a store with three queries, sends the transfer against a mocked `fetch`
 * and returns a counter. The test looks at the counter right after the command and again once all
 * timers have run.
 */
import { createStore } from '@/core/store/createStore';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { pointsApi } from '@/domain/points/pointsApi';
import { bankingPocketsApi } from '../bankingPocketsApi';
import { transferCommands } from './transferCommands';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const transfer = { origin_pocket_id: 'checking', destination_pocket_id: 'savings', amount: 25 };

/** Sends the transfer while screens show the pockets, the customer's record and their points. */
async function send(status: number) {
  jest.useFakeTimers();
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    // Answered before the count goes up, so the command itself is not taken for a read.
    if ((input as Request).method === 'POST') return Response.json({}, { status });
    reads += 1;
    return Response.json([]);
  });
  const store = createStore();
  // These subscriptions are not released, so the queries stay in use and are fetched again when
  // their data is invalidated.
  await store.dispatch(bankingPocketsApi.endpoints.getBankingPockets.initiate({ userId: 'me' }));
  await store.dispatch(bankingUsersApi.endpoints.getBankingUsersUserId.initiate({ userId: 'me' }));
  const { getPointsLedgerSummary } = pointsApi.endpoints;
  await store.dispatch(getPointsLedgerSummary.initiate({ userId: 'me' }));
  const command = transferCommands.endpoints.bankingCommandTransferFundsOwnedPocketOneTime;
  await store.dispatch(command.initiate(transfer));
  // Lets pending promises settle without moving the clock on.
  await jest.advanceTimersByTimeAsync(0);
  return () => reads;
}

test.each<[string, number, { isReadOn: boolean }]>([
  ['that is made, until they have followed', 200, { isReadOn: true }],
  ['that is refused, once', 422, { isReadOn: false }],
])(
  'pockets, the record and the points are read anew after a transfer %s',
  async (_, status, expected) => {
    const reads = await send(status);
    // Three first reads and three after the command make 6, whatever the status.
    expect(reads()).toBe(6);
    await jest.runAllTimersAsync();
    expect(reads() > 6).toBe(expected.isReadOn);
  },
);
