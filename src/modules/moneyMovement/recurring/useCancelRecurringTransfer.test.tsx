/*
 * Runs useCancelRecurringTransfer against a faked fetch and checks its outcome, the command sent,
 * the number of list reads and that no error modal shows. A POST gets the row's status or a thrown
 * network error; any other request counts as a read of the list and is answered from the row's
 * script.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { RECURRING_TRANSFERS_POLLING_MAX_ITERATION as MOST_READS } from '@/domain/transfers/recurringTransfers';
import { useCancelRecurringTransfer } from './useCancelRecurringTransfer';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

type Read = 'listed' | 'gone' | 'fails';

// The columns are the name, the status of the command's reply ('lost' means none arrives), the
// script of list reads, the expected outcome and the most reads allowed.
test.each<[string, number | 'lost', Read[], string, number]>([
  ['is gone at once', 200, ['gone'], 'cancelled', 2],
  ['goes after reads that fail', 200, ['listed', 'fails', 'fails', 'gone'], 'cancelled', 5],
  ['stays listed', 200, ['listed'], 'unconfirmed', MOST_READS],
  ['can’t be read', 200, ['fails'], 'unconfirmed', MOST_READS],
  ['is refused', 422, ['gone'], 'failed', 0],
  ['was canceled elsewhere', 404, ['gone'], 'cancelled', 2],
  ['is gone without a reply', 'lost', ['gone'], 'cancelled', 2],
  ['stays without a reply', 'lost', ['listed'], 'unconfirmed', MOST_READS],
])('a transfer that %s', async (_, status, reads, expected, mostReads) => {
  const sent: unknown[] = [];
  let readCount = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'POST') {
      sent.push(await request.json());
      if (status === 'lost') throw new TypeError('Network request failed');
      return Response.json({}, { status });
    }
    // Once the script runs out, its last entry repeats: ['listed'] answers "listed" until the
    // polling gives up.
    const read = reads[readCount] ?? reads.at(-1);
    readCount += 1;
    const list = read === 'listed' ? [{ id: 'other' }, { id: 'weekly' }] : [{ id: 'other' }];
    return Response.json(list, { status: read === 'fails' ? 400 : 200 });
  });
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(() => useCancelRecurringTransfer(), { wrapper });

  let outcome: string | undefined;
  await act(async () => {
    // Not awaited here, because the polling can't finish until the loop below moves the clock.
    void result.current
      .executeCancelRecurringTransfer({ transferId: 'weekly', transferType: 'POCKET_TO_POCKET' })
      .then((ending) => {
        outcome = ending;
      });
  });
  // Moves the clock by 60 × 250 ms, 15 seconds in all, with an act for each step so that React
  // applies the updates in between.
  for (let step = 0; step < 60; step += 1) await act(() => jest.advanceTimersByTimeAsync(250));

  expect([outcome, result.current.isCancelling]).toEqual([expected, false]);
  expect(sent).toEqual([
    { command_name: 'CANCEL_RECURRING_TRANSFER', id: 'weekly', transfer_type: 'POCKET_TO_POCKET' },
  ]);
  expect(readCount).toBeLessThanOrEqual(mostReads);
  expect(store.getState().app.errorModal.isVisible).toBe(false);
});
