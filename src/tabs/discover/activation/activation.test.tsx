/*
 * Tests how a preselected offer is switched on, from the mutation's answer to the callbacks and
 * the marker in AsyncStorage, and then the wording of the toast. The mutation and the toast are
 * mocks, while the store is built anew before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { useShowActivateRewardsToast } from '@/modules/rewards/offers/useShowActivateRewardsToast';
import { useActivatePreselectedVantuTapOffer } from './useActivatePreselectedVantuTapOffer';

jest.mock('@/platform/secureStorage/secureStorage');

const mockActivate = jest.fn();
// Jest lifts this call above the imports and lets the factory use outer variables whose names
// start with mock. mockActivate is read when the hook runs, by which time it has been assigned.
jest.mock('@/domain/points/campaignCommands', () => ({
  useActivateCampaignMutation: () => [mockActivate, { isLoading: false }],
}));
const mockShow = jest.fn();
jest.mock('vantu-ui/organisms/toast/useToast', () => ({ useToast: () => ({ show: mockShow }) }));

/**
 * Begins with the user id that beforeEach dispatches, so the two have to change together.
 */
const MARKER = 'me:VANTU_TAP_OFFER_ACTIVATED';

let store: ReturnType<typeof createStore>;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(async () => {
  // Forgets earlier calls but keeps implementations, so a test that needs an answer from
  // mockActivate sets it itself.
  jest.clearAllMocks();
  await AsyncStorage.clear();
  store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateUserId('me'));
});
// Takes the failing setItem spy off again, so that later tests can write.
afterEach(() => jest.restoreAllMocks());

const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
const open = (campaignId?: string) =>
  renderHook(() => useActivatePreselectedVantuTapOffer(campaignId, callbacks), { wrapper });

test('an offer that was refused can be tried again, and counts as active only then', async () => {
  // The first call is refused and later ones succeed, which lets the retry go through.
  mockActivate.mockResolvedValueOnce({ error: { status: 500 } }).mockResolvedValue({});
  const { result } = await open('bakery');
  await waitFor(() => expect(callbacks.onError).toHaveBeenCalledTimes(1));
  expect(callbacks.onSuccess).not.toHaveBeenCalled();
  expect(await AsyncStorage.getItem(MARKER)).toBeNull();

  await act(async () => result.current.retry());
  expect(callbacks.onSuccess).toHaveBeenCalledTimes(1);
  expect(callbacks.onError).toHaveBeenCalledTimes(1);
  expect(await AsyncStorage.getItem(MARKER)).toBe('true');
});

test('an active offer is no failure where the device can’t remember it', async () => {
  mockActivate.mockResolvedValue({});
  const write = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('disk full'));
  await open('bakery');
  // The hook writes the marker after it has called onSuccess, so once the write has been tried the
  // success must already be counted.
  await waitFor(() => expect(write).toHaveBeenCalled());
  expect(callbacks.onSuccess).toHaveBeenCalledTimes(1);
  expect(callbacks.onError).not.toHaveBeenCalled();
});

// A row gives the offer id, the title of the replaced offer, and the expected product, header and
// subheader. Bakery replacing Cinema expects Points and “Cinema is off”.
test.each([
  ['vantu-iversary', undefined, 'Cash', 'Treat is on. Here’s to another year!', undefined],
  ['birthday', undefined, 'Cash', 'Treat is on. Happy birthday!', undefined],
  ['bakery', 'Cinema', 'Points', 'Treat is on', 'Cinema is off'],
])('the toast of %s', async (offer_id, replaced, product, header, subheader) => {
  const { result } = await renderHook(() =>
    useShowActivateRewardsToast({ offer_id, merchant_name: 'Treat' }, replaced),
  );
  result.current();
  expect(mockShow).toHaveBeenLastCalledWith({ product, header, subheader, duration: 5 });
});
