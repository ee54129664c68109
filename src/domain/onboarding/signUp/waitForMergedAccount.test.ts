import { KELVRA_USER_ID_JWT_KEY } from '@/core/session/claims';
import { getSession, refreshSession } from '@/core/session/getSession';
import { fakeToken } from '@/core/session/testing/fakeToken';
import type { Session } from '@/core/session/types';
import { waitForMergedAccount } from './waitForMergedAccount';

jest.mock('@/core/session/getSession', () => ({
  getSession: jest.fn(),
  refreshSession: jest.fn(),
}));
jest.mock('@/core/time/delay', () => ({ delay: async () => {} }));

const sessionOf = (claims: Record<string, string>) => ({ token: fakeToken(claims) }) as Session;
const between = sessionOf({});
const merged = sessionOf({ [KELVRA_USER_ID_JWT_KEY]: 'carlos' });
const refresh = jest.mocked(refreshSession);

beforeEach(() => {
  refresh.mockReset();
  jest.mocked(getSession).mockResolvedValue(between);
});

test('refreshes, also after a failure, until the session has a user again', async () => {
  refresh.mockResolvedValueOnce(between).mockResolvedValueOnce(undefined);
  refresh.mockResolvedValue(merged);
  expect(await waitForMergedAccount()).toBe(merged);
  expect(refresh).toHaveBeenCalledTimes(3);
});

test('gives up in the end, and at once when the customer has left', async () => {
  refresh.mockResolvedValue(between);
  expect(await waitForMergedAccount()).toBeUndefined();
  const tries = refresh.mock.calls.length;
  jest.mocked(getSession).mockResolvedValue(undefined);
  expect(await waitForMergedAccount()).toBeUndefined();
  expect(refresh).toHaveBeenCalledTimes(tries);
});
