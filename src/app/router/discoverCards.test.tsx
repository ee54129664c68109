import type { ComponentType } from 'react';
import type { Target } from '@/core/navigation/Target';
import { vantuStore } from '@/core/store/vantuStore';
import type { CardActions } from '@/tabs/discover/nextBestActions/CardRule';
import {
  plusExperimentCards,
  walletExperimentCards,
} from '@/tabs/discover/nextBestActions/experimentCards';
import { moneyCards } from '@/tabs/discover/nextBestActions/moneyCards';
import { productCards } from '@/tabs/discover/nextBestActions/productCards';
import type { CardCustomer } from '@/tabs/discover/nextBestActions/useCardCustomer';
import { showOnHome, storeOfCustomer } from '@/tabs/home/homeForTests';
import { AppStack } from './AppStack';

type Table = Record<string, Stack | { screen: Stack }>;
type Stack = ComponentType & { load?: () => Promise<Stack>; screens?: Table };

// Stacks are only asked for the names of their screens here.
jest.mock('@/core/navigation/lazyScreen', () => ({
  lazyScreen: (load: () => Promise<unknown>) => Object.assign(() => null, { load }),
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
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  enableScreens: () => {},
}));

const { screens: stacks = {} } = AppStack as Stack;

async function screensIn(name: string): Promise<string[]> {
  const entry = stacks[name];
  const lazy = entry && 'screen' in entry ? entry.screen : (entry as Stack);
  const stack = (await lazy.load?.()) ?? lazy;
  if (stack.screens) return Object.keys(stack.screens);
  const store = storeOfCustomer();
  vantuStore.setStore(store);
  await showOnHome(stack, store);
  return Object.keys(mockPages.latest);
}

/** Some cards lead those elsewhere who have something newer. */
const customers = [
  {},
  { hasNewGoals: true, hasNewCashWithdrawal: true, hasRewardsCarousel: true },
] as CardCustomer[];

const cards = customers.flatMap((customer) =>
  [
    moneyCards,
    productCards,
    Object.values(walletExperimentCards),
    Object.values(plusExperimentCards),
  ]
    .flat()
    .map(({ card }) => card(customer, {} as CardActions)),
);

test('every card of “Discover” leads to a screen that its stack has, once there is the stack', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No network in tests'));
  const targets = cards
    .flatMap(({ route, primaryRoute, secondaryRoute }) => [route, primaryRoute, secondaryRoute])
    .filter((target): target is Target => target !== undefined && target[0] in stacks);
  const missing: unknown[] = [];
  for (const [name, params] of targets) {
    const { screen } = params as { screen: string };
    if (!(await screensIn(name)).includes(screen)) missing.push([name, screen]);
  }
  expect(targets.length).toBeGreaterThan(cards.length / 2);
  expect(missing).toEqual([]);
});
