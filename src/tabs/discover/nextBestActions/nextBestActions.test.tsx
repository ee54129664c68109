/*
 * Renders the carousel hook for made-up customers and checks by id which cards come out. A case
 * describes a customer as a few differences from a plain one; show turns these into stored dates,
 * flags and server answers, renders Cards on a home screen and reads the ids back from the screen.
 * Cases of checking customers start from the CHECKING list and name what is missing or added,
 * whereas cases of wallet customers name the full list in order. The last tests move the clock
 * between visits.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { flagClient } from '@/core/flags/flagClient';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import type { BankingUser } from '@/domain/bankingUser/endpoints';
import type { RewardsOffersV2 } from '@/domain/rewards/endpoints';
import { isWeb } from '@/platform/os';
import { answerWith, type Products, showOnHome, storeOfCustomer } from '@/tabs/home/homeForTests';
import { useNextBestActionCarouselCards } from './useNextBestActionCarouselCards';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/signIn/useIsUserSignedIn', () => ({ useIsUserSignedIn: () => true }));
jest.mock('@/core/navigation/useOpenRoute', () => ({
  // One level deeper than useOpenRoute: the hook gives a function that gives the press handler,
  // hence three arrows.
  useOpener: () => () => () => {},
  useOpenRoute: () => () => {},
}));
jest.mock('@/core/settings/environment', () => ({
  ...jest.requireActual('@/core/settings/environment'),
  // Only this argument is set; another name gives undefined, while the rest of the module stays
  // real.
  getLaunchArgument: (name: string) => (name === 'e2eDisplayAllNBATiles' ? 'true' : undefined),
}));
jest.mock('@/platform/os', () => ({
  ...jest.requireActual('@/platform/os'),
  isWeb: jest.fn(() => false),
}));

/**
 * A field that is left out takes the default that show fills in, so {} is a checking customer in
 * AR with no points, loans or pockets.
 */
type Customer = {
  products?: Products;
  user?: Partial<BankingUser>;
  features?: Record<string, 'AVAILABLE'>;
  isPlus?: boolean;
  isPaycheckUser?: boolean;
  state?: string;
  /** What there is to spend, and what was ever earned. */
  points?: [available: number, earned: number];
  /**
   * Title of the welcome bonus; without one the campaigns come back with an empty list.
   */
  bonus?: string;
  gas?: RewardsOffersV2['client_display'];
  /**
   * In dollars, possibly with a fraction, such as 250.9.
   */
  purchasePower?: number;
  loans?: { state: string }[];
  /**
   * Only an explicit false turns the offer off; left out, it counts as yes.
   */
  mayOpenChecking?: boolean;
  pockets?: object[];
  /** Days since each was last done. */
  did?: Record<string, number>;
  onWeb?: boolean;
  flags?: Record<string, string>;
};

/**
 * Features of the plain customer. Since a case can only say 'AVAILABLE', it can add to these but
 * not take one away.
 */
const FEATURES = Object.fromEntries(
  [
    'cash_in',
    'cash_out',
    'user_can_send_global_transfer',
    'user_can_send_vantu_to_vantu',
    'user_can_switch_cards',
    'user_can_use_tamlo_wireless',
  ].map((key) => [key, 'AVAILABLE']),
);

function Cards() {
  const { cards } = useNextBestActionCarouselCards({ automaticMarkSeenOnAppBackground: false });
  return cards.map(({ id, header, analytics: [event] }) => (
    <Text key={event} testID={id}>
      {header}
    </Text>
  ));
}

async function show(customer: Customer = {}) {
  // Both balances fall back to 0 together. A case with [0, 1] has nothing left to spend but did
  // earn a point once.
  const { points: [available_balance, lifetime_earned_balance] = [0, 0], did = {} } = customer;
  // Set anew for each customer, because a mocked return value would otherwise carry over from the
  // browser case to the next one.
  jest.mocked(isWeb).mockReturnValue(customer.onWeb === true);
  jest
    .spyOn(flagClient, 'variation')
    .mockImplementation((key, fallback) => (customer.flags?.[key] as never) ?? fallback);
  // Storage has to be filled before the render, as the hook reads it from there. For example, {
  // LAST_CASH_IN: 40 } puts the milliseconds of 40 days ago under me:LAST_CASH_IN.
  for (const [use, days] of Object.entries(did)) {
    await AsyncStorage.setItem(`me:${use}`, String(Date.now() - days * DAY_IN_MS));
  }
  // Two endpoints below answer with the address, and both must tell the same state.
  const home_address = { state: customer.state ?? 'AR' };
  const asked = answerWith({
    '/constants/v1': {
      banking: { apy_info: { savings: { plus: { apy: 3 } } }, saving_pocket_apy_max: '3.00' },
      wireless: { plan_cost: 2500 },
    },
    '/users/me': { role: 'BANKING_COMPLETE', home_address, ...customer.user },
    '/me/features': { ...FEATURES, ...customer.features },
    '/plus-status': { is_plus_user: customer.isPlus, is_paycheck_user: customer.isPaycheckUser },
    '/user': { home_address },
    '/feature-flags': { show_banking_cross_sell: customer.mayOpenChecking !== false },
    '/ledger/summary': { available_balance, lifetime_earned_balance },
    '/campaigns': { welcome_bonus: customer.bonus ? [{ title: customer.bonus }] : [] },
    '/rewards': { client_display: customer.gas ?? {} },
    '/purchase-power': { purchase_power: customer.purchasePower },
    '/loans': { loans: customer.loans ?? [] },
    '/pockets': customer.pockets ?? [],
    '/cards': [{ card_id: 'card', state: 'ACTIVE', type: 'PHYSICAL', created_on: '2024-01-01' }],
  });
  // The flags, dates and answers above must be in place by now, since rendering sets off the
  // requests.
  await showOnHome(Cards, storeOfCustomer(customer.products));
  // The pattern matches any text of at least one character, so a card is found by its header and
  // known by its testID.
  return { asked, ids: screen.queryAllByText(/./).map(({ props }) => props.testID as string) };
}

/**
 * Cards of the plain checking customer. The order has no meaning here, as both sides are sorted
 * before they are compared.
 */
const CHECKING = [
  'bill-pay',
  'savings',
  'vantu-to-vantu',
  'cash-in-out',
  'banking',
  'global-transfer',
  'card-switcher',
  'mail-a-check',
  'plus-start',
  'points',
  'credit-insights',
  'credit-builder',
  'wireless-card',
];

beforeEach(() => {
  // Promises must still settle while the clock stands under the test's control, so microtasks stay
  // real. Installing the timers again also returns to the real date, which keeps the days one test
  // skips out of the next.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  return AsyncStorage.clear();
});

// Columns: the name, the customer, the ids missing from CHECKING and the ids added to it. A use up
// to 31 days old hides its card, and from 32 days the card returns under a resurfaced id. Cash in
// and cash out share one card, so a withdrawal 3 days ago keeps it hidden although the deposit is
// 40 days old.
test.each<[string, Customer, (string | undefined)[], string[]]>([
  ['nothing special', {}, [], []],
  ['a bill of 31 days ago', { did: { LAST_BILL_PAY_FLOW: 31 } }, ['bill-pay'], []],
  [
    'a bill of 32 days ago',
    { did: { LAST_BILL_PAY_FLOW: 32 } },
    ['bill-pay'],
    ['resurfaced-bill-pay'],
  ],
  [
    'an old deposit of cash',
    { did: { LAST_CASH_IN: 40 } },
    ['cash-in-out'],
    ['resurfaced-cash-in-out'],
  ],
  [
    'an old deposit of cash and a new withdrawal',
    { did: { LAST_CASH_IN: 40, LAST_CASH_OUT: 3 } },
    ['cash-in-out'],
    [],
  ],
  [
    'a long pause of sending money',
    { did: { LAST_VANTU_TO_VANTU_TRANSFER: 33, GLOBAL_TRANSFER_SUBMITTED: 33 } },
    ['vantu-to-vantu', 'global-transfer'],
    ['resurfaced-vantu-to-vantu', 'resurfaced-global-transfer'],
  ],
  ['the paid tier', { isPlus: true }, ['plus-start'], ['find-an-atm']],
  [
    'bill pay out of service',
    {
      user: {
        features: [{ feature: 'BILL_PAY', availability: { applied_codes: ['VENDOR_OUTAGE'] } }],
      },
    },
    ['bill-pay'],
    [],
  ],
  ['a browser', { onWeb: true }, ['bill-pay', 'cash-in-out', 'card-switcher', 'wireless-card'], []],
  ['points once earned', { points: [0, 1] }, ['points'], []],
  [
    'gas offers among the promotions',
    { gas: { upside_promo_tile: { display_sections: ['BONUS'] } } },
    [],
    [],
  ],
  [
    'gas offers in both places',
    { gas: { upside_promo_tile: { display_sections: ['MORE_FROM_VANTU', 'BONUS'] } } },
    [],
    ['gas-rewards'],
  ],
  ['gas offers in no place of their own', { gas: { upside_promo_tile: {} } }, [], ['gas-rewards']],
  [
    'gas offers that the account has among the promotions',
    {
      gas: { upside_promo_tile: {} },
      features: { user_can_view_upside_gas_rewards: 'AVAILABLE' },
    },
    [],
    [],
  ],
  [
    'gas offers, and a home where there are none',
    { gas: { upside_promo_tile: {} }, state: 'NJ' },
    [],
    [],
  ],
  [
    'purchase power',
    {
      products: { vantu_banking: 'ON', vantu_partner_pos_loan: 'ON' },
      purchasePower: 250.9,
    },
    [],
    ['pay-later-purchase-power'],
  ],
  [
    'purchase power, and a payment that is late',
    {
      products: { vantu_banking: 'ON', vantu_partner_pos_loan: 'ON' },
      purchasePower: 250,
      loans: [{ state: 'NORMAL' }, { state: 'DELINQUENT' }],
    },
    [],
    [],
  ],
])('a checking customer with %s', async (_, customer, missing, added) => {
  const expected = [...CHECKING.filter((id) => !missing.includes(id)), ...added];
  expect((await show(customer)).ids.sort()).toEqual(expected.sort());
});

const WALLET: Products = { vantu_wallet: 'ON' };
const OWN_EXPERIMENT = 'wallet-only-value-prop-experiment';
/**
 * A wallet customer who is in the experiment with the given variation; both parts are needed to be
 * counted in.
 */
const tried = (variation: string) => ({
  products: WALLET,
  flags: { [OWN_EXPERIMENT]: variation },
});

// Here the ids are compared unsorted, so these cases also fix the order of the cards. With 24
// points variation_a gives way to the usual cards, and the points card is missing because points
// were already earned.
test.each<[string, Customer, string[]]>([
  ['the account', { products: WALLET }, ['banking', 'points', 'credit-insights', 'wireless-card']],
  [
    'the bonus that waits for them',
    { products: WALLET, bonus: 'Get $10' },
    ['tamlo-welcome-bonus', 'points', 'credit-insights', 'wireless-card'],
  ],
  ['nothing else while a variant is new', tried('variation_b'), ['tamlo-credit-builder']],
  [
    'no account that they can’t open',
    { ...tried('variation_b'), mayOpenChecking: false },
    ['points', 'credit-insights'],
  ],
  [
    'the usual where a variant isn’t true for them',
    { ...tried('variation_a'), points: [24, 24] },
    ['banking', 'credit-insights', 'wireless-card'],
  ],
])('a customer of the wallet is offered %s', async (_, customer, ids) => {
  expect((await show(customer)).ids).toEqual(ids);
});

// A point is worth a cent: 25 points make $0.25. That is also just enough for this variant, as the
// case with 24 above shows.
test.each([
  [25, 'Turn your points into $0.25'],
  [2500, 'Turn your points into $25'],
])('%d points are offered for what they are worth', async (points, header) => {
  await show({ ...tried('variation_a'), points: [points, points] });
  expect(screen.getByText(header)).toBeTruthy();
});

/**
 * Where the device keeps the end date of the experiment for this user.
 */
const END = 'me:EXP_WALLET_XSELL_VALUE_PROP';

test('the days of an experiment begin with the first visit, and only for those who are in it', async () => {
  // Neither visit may start the count: the first customer has no variation, the second has one but
  // isn't a customer of the wallet.
  await show({ products: WALLET });
  await show({ flags: { [OWN_EXPERIMENT]: 'variation_b' } });
  expect(await AsyncStorage.getItem(END)).toBeNull();

  await show(tried('variation_b'));
  const end = await AsyncStorage.getItem(END);
  // The end is stored as a date that can be parsed, a little under or at 30 days ahead, so the
  // check leaves a day of slack.
  expect(Date.parse(end ?? '') - Date.now()).toBeGreaterThan(29 * 86_400_000);

  // Six days on, the card is past the five days in which it stands alone.
  jest.setSystemTime(Date.now() + 6 * 86_400_000);
  const { ids } = await show(tried('variation_b'));
  expect(ids[0]).toBe('tamlo-credit-builder');
  // The card itself and the four usual ones of a wallet customer.
  expect(ids).toHaveLength(5);
  // A later visit must not push the end date out, or the experiment would never finish for a
  // regular visitor.
  expect(await AsyncStorage.getItem(END)).toBe(end);
});

test('a benefit of the paid tier takes the place of what says the same', async () => {
  const flags = { 'direct-deposit-value-prop-experiment': 'variation_b' };
  // This visit only starts the count of days; its cards don't matter.
  await show({ flags });
  jest.setSystemTime(Date.now() + 6 * 86_400_000);
  const { ids } = await show({ flags });
  expect(ids[0]).toBe('value-prop-overdraft');
  // On day 6 the other cards are back, except these two, which populateDirectDepositValuePropCard
  // takes out beside a variant.
  const replaced = ['plus-start', 'credit-builder'];
  expect(ids.slice(1).sort()).toEqual(CHECKING.filter((id) => !replaced.includes(id)).sort());
});
