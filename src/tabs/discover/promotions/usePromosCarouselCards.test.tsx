/*
 * Renders the hook once for each row of a table and checks which cards come out, and in which
 * order, for different gas tiles and customers. The mocks read mockCustomer when they are called,
 * so a row sets it before rendering; then storage is cleared, the answers are laid out, and the
 * queries get time to settle before the cards are read.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { RewardsOffersV2 } from '@/domain/rewards/endpoints';
import { answerWith, settle, storeOfCustomer } from '@/tabs/home/homeForTests';
import { usePromosCarouselCards } from './usePromosCarouselCards';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
// With every boolean flag on, the flag for the map can't be why a gas card is absent.
jest.mock('@/core/flags/booleanFlags', () => ({ useBooleanFlag: () => true }));
jest.mock('@/domain/points/useCanUserViewPoints', () => ({
  useCanUserViewPoints: () => mockCustomer.canViewPoints,
}));
jest.mock('@/domain/profile/useUserAddress', () => ({
  useHomeAddress: () => ({ state: mockCustomer.state }),
}));
jest.mock('@/domain/bankingUser/bankingFeatureSelectors', () => ({
  ...jest.requireActual('@/domain/bankingUser/bankingFeatureSelectors'),
  selectFeatureUserCanViewUpsideGasRewards: () => mockCustomer.hasGas,
}));

type GasTile = RewardsOffersV2['client_display']['upside_promo_tile'];

const CUSTOMER = { canViewPoints: true, state: 'AR', hasGas: true };
/**
 * Jest lifts the mock factories above this line and lets them refer to outer variables only if the
 * name begins with mock. They read it inside functions, after it has its value.
 */
let mockCustomer = CUSTOMER;

const COUPON = { offer_id: 'coupon', offer_title: 'A coupon', offer_action: 'NONE' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[string, GasTile, Partial<typeof CUSTOMER>, string[]]>([
  ['for promotions', { display_sections: ['BONUS'] }, { hasGas: false }, ['coupon', 'gas']],
  ['for what else there is', { display_sections: ['MORE_FROM_VANTU'] }, {}, ['coupon']],
  ['for no place', { display_sections: [] }, {}, ['coupon']],
  ['for any place', {}, {}, ['coupon', 'gas']],
  ['for any place, without the feature', {}, { hasGas: false }, ['coupon']],
  ['where the law forbids it', {}, { state: 'NJ' }, ['coupon']],
  ['to those without points', {}, { canViewPoints: false }, ['gas']],
  ['never', undefined, {}, ['coupon']],
])('cash back on gas offered %s', async (_, tile, changes, expected) => {
  // Starts from CUSTOMER each time, so that no row inherits the changes of another.
  mockCustomer = { ...CUSTOMER, ...changes };
  await AsyncStorage.clear();
  answerWith({
    '/rewards': {
      client_display: { upside_promo_tile: tile && { headerV2: '*Gas* back', ...tile } },
      promotions: [COUPON],
      tile_offers: [],
    },
    '/features': {},
    '/users/me': {},
  });
  const store = storeOfCustomer();
  const { result } = await renderHook(
    () => usePromosCarouselCards({ automaticMarkSeenOnAppBackground: false }),
    {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  await settle();
  const { cards } = result.current;
  // The order is compared too: coupons come before gas.
  expect(cards.map(({ id }) => id.replace('upside-gas-card', 'gas'))).toEqual(expected);
  const gas = cards.find(({ id }) => id === 'upside-gas-card');
  // The footnote's asterisk goes, and what is meant as a star stays.
  if (gas) expect(gas.header).toBe('Gas* back');
});
