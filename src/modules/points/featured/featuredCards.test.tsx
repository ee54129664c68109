/*
 * Runs the hooks behind the featured cards against made-up campaigns and customers, with a real
 * store around them. The mocks read `mockCampaigns` and `mockCustomer` when they are called, so a
 * test first sets these and then renders the hook. Covered are which campaigns become cards, who
 * is offered an account, what happens when the offer fails, and the moment the giveaway ends.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import type { PowerUpTile, UserCampaigns } from '@/domain/points/endpoints';
import {
  useDisplayPointsCashCrossSellPromoShowcaseCard,
  useDisplayPointsShowcaseCard,
} from './campaignCards';
import { useDisplayMilPointsGiveawayCard } from './useDisplayMilPointsGiveawayCard';

/**
 * Jest lifts `jest.mock` above the imports and lets a factory refer to outer variables only if
 * their names begin with `mock`. The same holds for the two below.
 */
let mockCampaigns: UserCampaigns;
const mockCustomer = { hasChecking: true, isOnWeb: false };
const mockOfferChecking = jest.fn();
// Keeps the real `isInvitation` and `findInvitation`, so the tests also cover how campaigns are
// told apart. Just the two hooks that would fetch are replaced.
jest.mock('@/domain/points/pointsApi', () => ({
  ...jest.requireActual('@/domain/points/pointsApi'),
  useUserCampaigns: () => ({ data: mockCampaigns, isLoading: false }),
  useCampaignsBesidePoints: () => ({ data: mockCampaigns, isLoading: false }),
}));
jest.mock('@/core/enrollments/enrollmentSelectors', () => ({
  selectIsWalletUserWithoutDDA: () => !mockCustomer.hasChecking,
}));
jest.mock('@/platform/os', () => ({ isWeb: () => mockCustomer.isOnWeb }));
// Depends on the same `hasChecking` as the selector above, so a customer can't have an account and
// be offered one too.
jest.mock('@/domain/crossSell/useCrossSellEntryPoint', () => ({
  useCheckingOffer: () => (mockCustomer.hasChecking ? undefined : mockOfferChecking),
}));
// With each flag on, the clock alone decides about the giveaway.
jest.mock('@/core/flags/booleanFlags', () => ({ useBooleanFlag: () => true }));

let store: ReturnType<typeof createStore>;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
beforeEach(() => {
  store = createStore();
  // Changes the object in place, since the mocks hold on to this one. A fresh store keeps an error
  // modal of one test from showing up in the next.
  Object.assign(mockCustomer, { hasChecking: true, isOnWeb: false });
});
// Gives `Date.now` back after the giveaway test has fixed it.
afterEach(() => jest.restoreAllMocks());

const tile = { title: 'Twice the points', subtitle: 'Until Friday' };
/**
 * A power-up with a tile unless `more` says otherwise. Passing `tile: undefined` removes it,
 * because the spread comes last.
 */
const campaign = (campaign_id: string, more: Partial<PowerUpTile> = {}): PowerUpTile => ({
  campaign_id,
  is_active: false,
  tile,
  ...more,
});

test('each power-up has a tile that leads to it, and invitations to products have none', async () => {
  mockCampaigns = {
    power_up_tiles: [
      campaign('surge', { end_time_utc: '2031-05-04T12:00:00Z' }),
      campaign('cash', { tag: 'CASH_XSELL_PROMO' }),
      campaign('crypto', { tag: 'CRYPTO_XSELL_PROMO' }),
      campaign('empty', { tile: undefined }),
      campaign('starter', {
        tag: 'STARTER_BONUS',
        tile: { ...tile, collapsed_subheader: '5,000 points' },
      }),
    ],
  };
  const { result } = await renderHook(() => useDisplayPointsShowcaseCard(), { wrapper });
  // Of five campaigns two remain: `cash` and `crypto` are invitations, and `empty` has no tile.
  // `toMatchObject` ignores further fields of a card but does compare the length of the list, so
  // an extra card would fail the test.
  expect(result.current.cards).toMatchObject([
    {
      header: 'Twice the points',
      highlightedUntil: new Date('2031-05-04T12:00:00Z'),
      timerExpirationDate: new Date('2031-05-04T12:00:00Z'),
      route: ['Points', { screen: 'PowerUpPointsInterstitial', params: { id: 'surge' } }],
    },
    {
      header: '5,000 points',
      product: 'Cash',
      route: ['Points', { screen: 'TamloCashStarterBonusInterstitial', params: { id: 'starter' } }],
    },
  ]);
});

// The power-up here would have a card for a customer with checking. It is the welcome bonus that
// holds it back.
test('who is new to the wallet earns the welcome bonus first', async () => {
  mockCustomer.hasChecking = false;
  mockCampaigns = {
    power_up_tiles: [campaign('surge')],
    welcome_bonus: [
      { campaign_id: 'welcome', title: '', subtitle: '', logo_url: '', end_time_utc: '' },
    ],
  };
  const { result } = await renderHook(() => useDisplayPointsShowcaseCard(), { wrapper });
  expect(result.current.cards).toEqual([]);
});

test.each([
  { who: 'a customer without an account', hasChecking: false, isOnWeb: false, isOffered: true },
  { who: 'one who has it', hasChecking: true, isOnWeb: false, isOffered: false },
  { who: 'one in a browser', hasChecking: false, isOnWeb: true, isOffered: false },
])('$who is offered an account for the points: $isOffered', async ({ isOffered, ...customer }) => {
  // Copies `who` as well, which no mock reads.
  Object.assign(mockCustomer, customer);
  mockCampaigns = { cash_xsell_tiles: [{ campaign_id: 'cash', tile }] };
  const { result } = await renderHook(() => useDisplayPointsCashCrossSellPromoShowcaseCard(), {
    wrapper,
  });
  // Only the first customer passes both conditions: no account yet, and not in a browser.
  expect(result.current.card !== undefined).toBe(isOffered);
});

test('an offer that can’t begin says so', async () => {
  mockCustomer.hasChecking = false;
  mockCampaigns = { cash_xsell_tiles: [{ campaign_id: 'cash', tile }] };
  mockOfferChecking.mockRejectedValue(new Error('No page'));
  const { result } = await renderHook(() => useDisplayPointsCashCrossSellPromoShowcaseCard(), {
    wrapper,
  });
  result.current.card?.onPress?.();
  // The rejection is handled after `onPress` has returned, so the modal has to be waited for.
  await waitFor(() => expect(store.getState().app.errorModal.isVisible).toBe(true));
});

// The giveaway ends at midnight seven hours behind UTC, which is 07:00:00Z. One second earlier it
// is still announced, and at the exact moment it no longer is.
test.each([
  ['2025-08-02T06:59:59Z', true],
  ['2025-08-02T07:00:00Z', false],
])('at %s the giveaway is announced: %s', async (now, isAnnounced) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
  const { result } = await renderHook(() => useDisplayMilPointsGiveawayCard(), { wrapper });
  expect(result.current.card !== undefined).toBe(isAnnounced);
});
