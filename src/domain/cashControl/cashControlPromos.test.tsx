/*
 * Checks when promotions light the icon of the cash-control menu. Campaigns are put straight into
 * the query cache, and those already seen are kept in AsyncStorage under the customer's id. Each
 * opening gets a new store, so nothing held in the earlier one carries over.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import type { BonusTile } from '@/domain/points/endpoints';
import { pointsApi } from '@/domain/points/pointsApi';
import { useShowCashControlFireIcon } from './cashControlPromos';

// With bill-pay as the one item in place, a campaign for GLOBAL_TRANSFER is about something the
// menu doesn't offer.
jest.mock('./cashControlIds', () => ({
  ...jest.requireActual('./cashControlIds'),
  ITEMS_IN_PLACE: ['bill-pay'],
}));

const campaign = (end_time_utc: string, cashControlItem = 'BILL_PAY'): BonusTile => ({
  campaign_id: 'pay-a-bill',
  end_time_utc,
  payout_details: { amount: 500, cashControlItem },
});

async function openHome(tiles: BonusTile[]) {
  const store = createStore();
  store.dispatch(updateUserId('anna'));
  // The cache entry is found by its arguments, so these must equal the ones the hook asks with,
  // including the user set above.
  const args = { userId: 'anna', mode: 'EARN' } as const;
  await store.dispatch(
    pointsApi.util.upsertQueryData('getUserCampaigns', args, { bonus_tiles: tiles }),
  );
  const home = await renderHook(() => useShowCashControlFireIcon(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  // The icon is undefined until it is decided; waiting keeps the tests from judging too early.
  await waitFor(() => expect(home.result.current.shouldShowFireIcon).toBeDefined());
  return { ...home, leave: () => act(() => void store.dispatch(customerLeft())) };
}

test('promotions are new until the menu was closed, and again when they come back', async () => {
  // Starts with one promotion seen, to show that marking adds to the list instead of replacing it.
  await AsyncStorage.setItem('anna:SEEN_CASH_CONTROL_PROMOS', '["older"]');
  const { result, leave } = await openHome([campaign('2027-01-31')]);
  expect(result.current.shouldShowFireIcon).toBe(true);

  await act(async () => result.current.markPromosAsSeen());
  await waitFor(() => expect(result.current.shouldShowFireIcon).toBe(false));
  // A promotion is remembered by its campaign and its end together, so pay-a-bill ending on
  // 2027-01-31 is one entry.
  expect(await AsyncStorage.getItem('anna:SEEN_CASH_CONTROL_PROMOS')).toBe(
    '["older","pay-a-bill-2027-01-31"]',
  );
  await leave();

  // The same campaign with a later end makes another entry, pay-a-bill-2027-06-30, which isn't in
  // the list and so is new again.
  const later = await openHome([campaign('2027-06-30')]);
  expect(later.result.current.shouldShowFireIcon).toBe(true);
  await later.leave();
});

// The second tile has no payout details at all, and must be passed over without an error.
test.each([
  ['of something that the menu doesn’t offer', campaign('2027-12-31', 'GLOBAL_TRANSFER')],
  ['that names nothing', { campaign_id: 'pay-a-bill' }],
])('a promotion %s is none', async (_, tile) => {
  const { result, leave } = await openHome([tile]);
  expect(result.current.shouldShowFireIcon).toBe(false);
  await leave();
});
