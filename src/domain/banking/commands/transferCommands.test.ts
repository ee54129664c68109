import { bankingUsersApi } from '@/core/bankingUser/bankingUsersApi';
import { createStore } from '@/core/store/createStore';
import { selectForcedUpdateTransactionFlag } from '@/core/store/slices/appSelectors';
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
    if ((input as Request).method === 'POST') return Response.json({}, { status });
    reads += 1;
    return Response.json([]);
  });
  const store = createStore();
  await store.dispatch(bankingPocketsApi.endpoints.getBankingPockets.initiate({ userId: 'me' }));
  await store.dispatch(bankingUsersApi.endpoints.getBankingUsersUserId.initiate({ userId: 'me' }));
  const { getPointsLedgerSummary } = pointsApi.endpoints;
  await store.dispatch(getPointsLedgerSummary.initiate({ userId: 'me' }));
  const command = transferCommands.endpoints.bankingCommandTransferFundsOwnedPocketOneTime;
  await store.dispatch(command.initiate(transfer));
  await jest.advanceTimersByTimeAsync(0);
  return { reads: () => reads, flags: selectForcedUpdateTransactionFlag(store.getState()) };
}

test('both pockets are marked at once; they, the record and the points are read again once all is posted', async () => {
  const { reads, flags } = await send(200);
  expect(flags).toEqual({ checking: true, savings: true });
  expect(reads()).toBe(3);

  await jest.runAllTimersAsync();
  expect(reads()).toBe(6);
});

test('a refused transfer leaves everything as it was', async () => {
  const { reads, flags } = await send(422);
  await jest.runAllTimersAsync();
  expect(flags).toEqual({});
  expect(reads()).toBe(3);
});
