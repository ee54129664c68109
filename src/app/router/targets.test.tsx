import type { ComponentType } from 'react';
import { hasStackScreen, hasToldItsScreens } from '@/core/navigation/hasRoute';
import type { Target } from '@/core/navigation/Target';
import { vantuStore } from '@/core/store/vantuStore';
import { follow } from '@/domain/links/followForTests';
import type { LinkRoute } from '@/domain/links/LinkState';
import { DEEP_LINK_NAV_STATE_CONFIG } from '@/domain/links/plainLinks';
import type { CardRule } from '@/tabs/discover/CardRule';
import {
  plusExperimentCards,
  walletExperimentCards,
} from '@/tabs/discover/nextBestActions/experimentCards';
import { moneyCards } from '@/tabs/discover/nextBestActions/moneyCards';
import { productCards } from '@/tabs/discover/nextBestActions/productCards';
import { tiles } from '@/tabs/discover/showcase/tiles';
import type { CardActions } from '@/tabs/discover/useCardActions';
import type { DiscoverCustomer } from '@/tabs/discover/useDiscoverCustomer';
import { showOnHome, storeOfCustomer } from '@/tabs/home/homeForTests';
import { AppStack } from './AppStack';
import { authScreens } from './authScreens';

type Table = Record<string, Stack | { screen: Stack }>;
type Stack = ComponentType & { load?: () => Promise<Stack>; screens?: Table };

// Stacks are only asked for the names of their screens here.
jest.mock('@/core/navigation/lazyScreen', () => ({
  lazyScreen: (load: () => Promise<object>, name: string) =>
    Object.assign(() => null, { load: async () => Reflect.get(await load(), name) }),
}));
jest.mock('@/core/navigation/makeStack', () => ({
  makeStack: (screens: object) => Object.assign(() => null, { screens }),
}));
const mockPages: { latest: object } = { latest: {} };
jest.mock('@/components/onboarding/ApplicationStack', () => ({
  ApplicationStack({ pages }: { pages: object }) {
    mockPages.latest = pages;
    return null;
  },
}));
jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('react-native-webview', () => ({}));
jest.mock('expo-contacts', () => ({}));
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  enableScreens: () => {},
}));

const { screens: stacks = {} } = AppStack as Stack;

async function hasScreen(name: string, screen: string): Promise<boolean> {
  const entry = stacks[name];
  const lazy = entry && 'screen' in entry ? entry.screen : (entry as Stack);
  const stack = (await lazy.load?.()) ?? lazy;
  if (stack.screens) return screen in stack.screens;
  if (hasToldItsScreens(name)) return hasStackScreen(name, screen);
  const store = storeOfCustomer();
  vantuStore.setStore(store);
  await showOnHome(stack, store);
  return screen in mockPages.latest;
}

/** Some cards lead those elsewhere who have something newer. */
const customers = [
  {},
  { hasNewGoals: true, hasNewCashWithdrawal: true, hasRewardsCarousel: true },
] as DiscoverCustomer[];

const rules: CardRule<{ [Way in 'route' | 'primaryRoute' | 'secondaryRoute']?: Target }>[] = [
  ...moneyCards,
  ...productCards,
  ...Object.values(walletExperimentCards),
  ...Object.values(plusExperimentCards),
  ...tiles,
];

const cards = customers.flatMap((customer) =>
  rules.map(({ card }) => card(customer, {} as CardActions)),
);

// It reads the code of nearly all stacks, which takes a busy machine a while where no earlier run has left it ready.
jest.setTimeout(120_000);

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No network in tests'));
});

test('every card and tile of “Discover” leads to a screen that its stack has', async () => {
  const targets = cards
    .flatMap(({ route, primaryRoute, secondaryRoute }) => [route, primaryRoute, secondaryRoute])
    .filter((target): target is Target => target !== undefined && target[0] in stacks);
  const missing: unknown[] = [];
  for (const [name, params] of targets) {
    const { screen } = (params ?? {}) as { screen?: string };
    if (screen && !(await hasScreen(name, screen))) missing.push([name, screen]);
  }
  expect(targets.length).toBeGreaterThan(cards.length / 2);
  expect(missing).toEqual([]);
});

/** One of each family whose place can't be seen from its path alone. */
const OTHER_LINKS = [
  'link/pay-later/late',
  'link/pay-later/new/manage',
  'link/pay-later/done',
  'link/pay-later/stopped',
  'link/pay-later/purchase-power',
  'link/loan/p4/repayment',
  'link/points/power-up?id=c1',
  'link/points/starter-bonus',
  'link/rewards/upside-offer?id=o1',
  'link/rewards/tile?id=r1',
  'link/rewards/near-you',
  'link/gasrewardsmay24',
  'link/pos-loan/in-app-prequal/discover',
  'link/banking/path-to-yes',
  'link/banking/refer-a-friend?campaignId=c1&campaignName=may',
  'link/banking/refer-a-friend/reminder?campaignId=c1',
  'link/cash-advance',
  'link/banking/billpay/promo',
  'link/pocket/p2',
  'link/transaction/p1/t1/2/GLOBAL_TRANSFER',
  'link/support-chat/MAIL',
  'link/credit-builder/get-started',
  'link/credit-score/factors/credit-age/new-account',
  'link/credit-card/cross-sell',
];

type Places = { [name: string]: string | { path: string; alias: string[] } | { screens: Places } };

const listPaths = (places: Places): string[] =>
  Object.values(places).flatMap((place) => {
    if (typeof place === 'string') return place;
    return 'screens' in place ? listPaths(place.screens) : [place.path, ...place.alias];
  });

test('every link of customers leads to a screen that its stack has', async () => {
  const paths = listPaths(DEEP_LINK_NAV_STATE_CONFIG.screens as Places);
  const missing: string[] = [];
  for (const link of [...paths, ...OTHER_LINKS]) {
    const { state } = follow(link.replace(/:\w+(\(.+?\))?/g, 'x').replace('*', 'onboarding'));
    const { name, state: inner } = state?.routes.at(-1) ?? ({ name: 'nowhere' } as LinkRoute);
    const screen = inner?.routes.at(-1)?.name;
    // The tabs are drawn for the customer, who may lack one.
    const isThere =
      name === 'Landing' || (name in stacks && (!screen || (await hasScreen(name, screen))));
    if (!isThere) missing.push(`${link}: ${name} > ${screen}`);
  }
  expect(missing).toEqual([]);
});

test('every link for newcomers leads to a screen that they can open', async () => {
  await authScreens.Onboarding();
  const missing = [
    'link/auth/reset-passcode?token=t1',
    'link/auth/magic-link?token=t1',
    'link/partner-lead/callback?partner=ORRIN&productType=vantu_banking',
    'link/web/onboarding?partner=GROVANE_MONEY_SERVICES&consentId=c1&code=x',
    'link/web/onboarding?partner=GROVANE_MONEY_SERVICES',
    'link/refer-a-friend?product=vantu_banking&referralCode=r1&campaignId=c1',
    'link/web/linked-account?partner=ORRIN',
    'link/onboarding/activate-card',
    'link/wallet/checkout?crewlineData=d',
    'link/wallet/latest-deal',
    'link/wallet/v2/onboarding',
    'link/credit-score/onboarding?code=x&phoneNumber=5550100',
    'link/web/credit-card/checkout?grvCode=g1',
  ].filter((link) => {
    const { name, state } = follow(link).state?.routes.at(-1) ?? ({ name: 'nowhere' } as LinkRoute);
    const screen = state?.routes.at(-1)?.name;
    return !(name in authScreens) || (screen !== undefined && !hasStackScreen(name, screen));
  });
  expect(missing).toEqual([]);
});
