/*
 * Checks which requests a pull to refresh sends, by recording the paths that reach a mocked fetch.
 * A real store is filled with a user, a session and the pockets first, since the hook takes the
 * ids it asks for from there. Each case then pulls twice and expects one round of requests.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import { useRefreshBankingScreenQueries } from './useRefreshBankingScreenQueries';

// The enrollments a case needs are put into the store directly, so none are to come from here.
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

const checking = { pocket_id: 'checking', type: 'Spending', is_default: true };
/**
 * The id turns up again in the expected path /accounts/advance.
 */
const WITH_ADVANCE = { vantu_cash_advance: { id: 'advance', display_status: 'ON' } };

// Expected paths are in alphabetical order, because the recorded ones are sorted before comparing:
// requests sent side by side have no order worth testing.
test.each([
  ['reads checking anew', [checking], ['/pockets', '/pockets/checking/transaction/all forced'], {}],
  ['without a checking pocket asks for none', [], ['/pockets'], {}],
  ['reads a cash advance anew', [], ['/accounts/advance', '/pockets'], WITH_ADVANCE],
])(
  'a pull %s, and a second one at once does nothing',
  async (_, pockets, expected, enrollments) => {
    const asked: string[] = [];
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
      const { pathname, searchParams } = new URL((input as Request).url);
      const isForced = searchParams.get('force_refresh') === 'true';
      // Cuts off whatever precedes /pockets or /accounts, so the cases don't depend on the base
      // path, and marks a request that has force_refresh=true with ' forced'.
      asked.push(pathname.replace(/^.*(?=\/pockets|\/accounts)/, '') + (isForced ? ' forced' : ''));
      // The list of pockets is the only answer that matters here; other requests share one empty
      // reply.
      return Response.json(pathname.endsWith('/pockets') ? pockets : { transactions: [] });
    });
    const store = createStore();
    store.dispatch(updateUserId('me'));
    store.dispatch(updateSession({ enrollments } as Session));
    // Without this the hook would find no pocket in the cache, and so no id whose transactions it
    // could ask for.
    await store.dispatch(bankingPocketsApi.endpoints.getBankingPockets.initiate({ userId: 'me' }));
    // Drops the request made just now for the setup. The array is emptied in place because the
    // mock keeps writing to this same one.
    asked.length = 0;

    const { result } = await renderHook(useRefreshBankingScreenQueries, {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    });
    await act(() => result.current.trigger());
    // Comes with no time passed on the fake clock, so it must add nothing to the list.
    await act(() => result.current.trigger());
    expect(asked.sort()).toEqual(expected);
    expect(result.current.isLoading).toBe(false);
  },
);
