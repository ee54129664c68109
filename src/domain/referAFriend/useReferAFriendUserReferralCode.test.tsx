/*
 * Runs the hook with a real store, a mocked fetch and fake timers. Each call of getCode makes a
 * new store, so within a test only the device's storage carries over from one call to the next.
 * The number of requests then tells whether a code came from storage or from the back end.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { pointsApi } from '@/domain/points/pointsApi';
import { useReferAFriendUserReferralCode } from './useReferAFriendUserReferralCode';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const KEY = 'me:USER_REFER_A_FRIEND_REFERRAL_CODE:may';

/** Asks for the code of a customer whose one campaign is "may", and tells how often the back end was. */
async function getCode({ campaignId = 'may', code = 'ANN', status = 200 } = {}) {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ referral_code: code }, { status }));
  // Spying on fetch a second time gives back the spy that is already there, with its calls.
  // Clearing them makes the count that of this run alone.
  fetch.mockClear();
  const store = createStore();
  store.dispatch(updateUserId('me'));
  await store.dispatch(
    pointsApi.util.upsertQueryData(
      'getUserCampaigns',
      { userId: 'me', mode: 'EARN' },
      { promo_tiles: [{ campaign_id: 'may' }] },
    ),
  );
  const onError = jest.fn();
  const { result } = await renderHook(
    () => useReferAFriendUserReferralCode({ userId: 'me', campaignId, onError }),
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  // Leaves time for the storage, the request and any repeats of it, so that asking again would
  // show in the count.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  const { referralCode, isLoading, isUserReferralCodeError: hasFailed } = result.current;
  return { referralCode, isLoading, hasFailed, requests: fetch.mock.calls.length };
}

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});

test('is asked for once on a device, and never without its campaign', async () => {
  const known = { referralCode: 'ANN', isLoading: false, hasFailed: false };
  expect(await getCode()).toEqual({ ...known, requests: 1 });
  expect(await AsyncStorage.getItem(KEY)).toBe('ANN');
  // The back end would now say "BO", but the stored "ANN" is taken without a request.
  expect(await getCode({ code: 'BO' })).toEqual({ ...known, requests: 0 });
  expect(await getCode({ campaignId: 'june' })).toMatchObject({ hasFailed: true, requests: 0 });
});

test.each([
  ['an empty code', { code: '' }],
  ['a refusal', { status: 404 }],
])('%s is a failure, and not asked for again and again', async (_, reply) => {
  expect(await getCode(reply)).toEqual({
    referralCode: undefined,
    isLoading: false,
    hasFailed: true,
    requests: 1,
  });
  // Nothing is kept after a failure, so a later visit finds no code in storage and can ask again.
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});
