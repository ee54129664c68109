/*
 * Drives the earnings toasts through whole home visits, with the network, the toast service and
 * the clock replaced. A visit builds a new store, shows the home, lets the queue of toasts run out
 * and unmounts, so only AsyncStorage carries over from one visit to the next. The toast service
 * writes headers into arrays shared by the whole module, and the expectations read these. Within
 * one test the order of visits matters, since each sum is compared with what an earlier visit left
 * on the device.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ToastContext, type ToastOptions } from 'vantu-ui/organisms/toast/useToast';
import { useBlurEffect } from '@/core/navigation/useBlurEffect';
import {
  freeSequencer,
  selectActiveModule,
  uiModuleSequence,
} from '@/core/sequencer/uiSequencerSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { useValueShowcaseTotalBalance } from '@/domain/rewards/useValueShowcaseToastMessages';
import { answerWith, showOnHome, storeOfCustomer } from '../homeForTests';
import { useValueShowcaseToast } from './useValueShowcaseToast';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/domain/points/useCanUserViewPoints', () => ({ useCanUserViewPoints: () => true }));

type Earned = [category: string, rewardsTotal: number][];
/** What is absent fails to load. */
type Account = {
  points?: number;
  earned?: Earned;
  hasShowcase?: boolean;
  Screen?: ComponentType;
};

const valuesOf = (earned: Earned) => ({
  categories: earned.map(([category, rewardsTotal]) => ({ category, rewardsTotal })),
});
/**
 * Four seconds is how long the hook keeps one toast before it lets the next one in.
 */
const waitForNextToast = () => act(() => jest.advanceTimersByTimeAsync(4000));

/**
 * Each opening of the home puts in a new array, so what an earlier visit returned no longer grows,
 * while the current one still fills after it was handed out.
 */
let told: string[] = [];
let closed: string[] = [];
const service = {
  show: ({ header }: ToastOptions) => {
    told.push(header);
    // The header doubles as the toast's id, which is why closed lists headers too.
    return header;
  },
  close: (id: string) => void closed.push(id),
  closeAll: () => {},
  closeOnNavStateChange: () => {},
};

function EarningsToasts() {
  useValueShowcaseToast();
  return null;
}

const Home = () => (
  <ToastContext value={service}>
    <EarningsToasts />
  </ToastContext>
);

/** Shows the customer's sums until they leave. */
function Showcase() {
  const { hasTotalDifference, storeLatestValues } = useValueShowcaseTotalBalance();
  // The sums are stored on leaving, not on showing, and only if they differ from the stored ones.
  useBlurEffect(() => {
    if (hasTotalDifference) storeLatestValues();
  });
  return null;
}

async function openHome({ points, earned, hasShowcase = true, Screen = Home }: Account) {
  // Points of 0 are a real answer, so only undefined makes the request fail.
  answerWith({
    '/summary': points === undefined ? undefined : { available_balance: points },
    '/lifetime-values': earned && valuesOf(earned),
  });
  const store = storeOfCustomer();
  await store.dispatch(
    bankingUsersApi.util.upsertQueryData(
      'getUserUserIdFeatures',
      { userId: 'me' },
      hasShowcase ? { user_can_view_value_showcase: 'AVAILABLE' } : {},
    ),
  );
  // For Home the last module in the sequence stays unfreed, as that turn is the hook's own; for
  // another screen all are freed here.
  for (const module of uiModuleSequence.Balance.slice(0, Screen === Home ? -1 : undefined)) {
    store.dispatch(freeSequencer({ module, screen: 'Balance' }));
  }
  told = [];
  closed = [];
  const home = await showOnHome(Screen, store);
  // The hook has to give up its turn even on a visit that has nothing to tell.
  expect(selectActiveModule('Balance')(store.getState())).toBeUndefined();
  return { ...home, told };
}

/** All that the customer is told at home. */
async function visitHome(account: Account) {
  const { told } = await openHome(account);
  // The first toast is up once the home is open, and each wait lets in one more.
  for (let toast = 0; toast < 4; toast++) await waitForNextToast();
  // No visit calls leave, so for Showcase the unmounting is what counts as leaving.
  await screen.unmount();
  return told;
}

beforeEach(() => {
  // Promises settle through these two, so they stay real while the toasts' timers are moved by
  // hand.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  return AsyncStorage.clear();
});

test('each visit tells the points earned since the last, also after all were redeemed', async () => {
  expect(await visitHome({ points: 1500 })).toEqual(['Points earned: 1,500']);
  expect(await visitHome({ points: 1500 })).toEqual([]);
  // A failed load leaves the stored 1,500 alone, hence 12.5 on the next visit. The balance of 0 is
  // stored, hence the full 600 after it.
  expect(await visitHome({})).toEqual([]);
  expect(await visitHome({ points: 1512.5 })).toEqual(['Points earned: 12.5']);
  expect(await visitHome({ points: 0 })).toEqual([]);
  expect(await visitHome({ points: 600 })).toEqual(['Points earned: 600']);
  expect(await visitHome({ points: 600.005 })).toEqual([]);
});

test('each kind of reward is told once, from a whole cent on', async () => {
  const visit = (interests: number, cashback: number) =>
    visitHome({ earned: Object.entries({ interests, bonuses: 50, cashback }) });
  expect(await visit(0.02, 12.5)).toEqual(['Interest earned: $0.02', 'Cash back earned: $12.50']);
  expect(await visit(0.029, 10)).toEqual([]);
  // Counts from 0.02 and 12.50, so the visit before must not have stored its 0.029 and 10. In
  // floating point 0.03 - 0.02 falls just short of 0.01, and the cent must still be told.
  expect(await visit(0.03, 12.5)).toEqual(['Interest earned: $0.01']);
  expect(await visit(0.03, 12.5)).toEqual([]);
});

test('rewards are no news where the showcase has shown them, or is off', async () => {
  // Both entries of the category are measured against the stored 5: 7 - 5 and 6 - 5 make the
  // $3.00.
  const earned: Earned = [
    ['roundups', 7],
    ['roundups', 6],
  ];
  await AsyncStorage.setItem(
    'me:LIFETIME_REWARDS_VALUES',
    JSON.stringify(valuesOf([['roundups', 5]])),
  );
  expect(await visitHome({ earned, hasShowcase: false })).toEqual([]);
  expect(await visitHome({ earned })).toEqual(['Saved with round-ups: $3.00']);
});

test('what the showcase has shown is no news after a toast either', async () => {
  const visit = (cashback: number, Screen?: ComponentType) =>
    visitHome({ earned: [['cashback', cashback]], Screen });
  expect(await visit(5)).toEqual(['Cash back earned: $5.00']);
  await visit(9, Showcase);
  expect(await visit(9)).toEqual([]);
  expect(await visit(10)).toEqual(['Cash back earned: $1.00']);
});

test('toasts don’t follow the customer to other screens, but wait for their return', async () => {
  const home = await openHome({ points: 10, earned: [['cashback', 1]] });
  expect(closed).toEqual([]);
  await home.leave();
  expect(closed).toEqual(['Points earned: 10']);
  // The first toast's time runs out while the customer is away; the second must not show then, but
  // at once on their return.
  await waitForNextToast();
  expect(home.told).toEqual(['Points earned: 10']);
  await home.comeBack();
  expect(home.told).toEqual(['Points earned: 10', 'Cash back earned: $1.00']);
});
