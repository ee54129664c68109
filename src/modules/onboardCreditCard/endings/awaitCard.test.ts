import type { Enrollments } from '@/core/enrollments/Enrollments';
import { refreshSession } from '@/core/session/getSession';
import { createStore } from '@/core/store/createStore';
import { waitAtMost } from '@/core/time/delay';
import { awaitCard, LONGEST_WAIT_MS } from './awaitCard';

jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({}),
  refreshSession: jest.fn(),
}));

test('a card that is slow to come keeps nobody waiting, and is looked for all the same', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  let enrollments: Enrollments = {};
  jest.mocked(refreshSession).mockImplementation(async () => ({ enrollments }) as never);

  const search = awaitCard(createStore().dispatch);
  const wait = waitAtMost(LONGEST_WAIT_MS, search);
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT_MS);
  expect(await wait).toBeUndefined();

  enrollments = { vantu_credit_card: { id: 'card', display_status: 'ON' } } as Enrollments;
  await jest.advanceTimersByTimeAsync(2000);
  expect(await search).toBe(true);
  jest.useRealTimers();
});
