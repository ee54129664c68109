/*
 * Sends a transfer through a real store with fetch replaced, then checks two effects: the update
 * flags of both pockets, and the later invalidation of the cache tag. The helper stops right after
 * the reply, and each test runs the remaining timers itself.
 */
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectForcedUpdateTransactionFlag } from '@/core/app/appSelectors';
import { createStore } from '@/core/store/createStore';
import { transferCommands } from './transferCommands';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const transfer = { origin_pocket_id: 'checking', destination_pocket_id: 'savings', amount: 25 };

async function send(status: number) {
  jest.useFakeTimers();
  // Spying on the same method again gives back the existing spy, so the calls of an earlier test
  // are cleared.
  const readAgain = jest.spyOn(vantuApi.util, 'invalidateTags').mockClear();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}, { status }));
  const store = createStore();
  const command = transferCommands.endpoints.bankingCommandTransferFundsOwnedPocketOneTime;
  await store.dispatch(command.initiate(transfer));
  // Zero milliseconds let pending promises settle but leave a delayed invalidation waiting.
  await jest.advanceTimersByTimeAsync(0);
  return { readAgain, flags: selectForcedUpdateTransactionFlag(store.getState()) };
}

test('both pockets are marked at once and read again after the back end had time to post', async () => {
  const { readAgain, flags } = await send(200);
  expect(flags).toEqual({ checking: true, savings: true });
  expect(readAgain).not.toHaveBeenCalled();

  await jest.runAllTimersAsync();
  expect(readAgain.mock.calls).toEqual([[[BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]]]);
});

test('a refused transfer leaves everything as it was', async () => {
  const { readAgain, flags } = await send(422);
  // Without running the timers, a late invalidation would go unnoticed here.
  await jest.runAllTimersAsync();
  expect(flags).toEqual({});
  expect(readAgain).not.toHaveBeenCalled();
});
