/*
 * Drives the interrupting modules of home one at a time through a store, a navigation container
 * and storage, with the network, session, flags and tour faked. showHome ends the turns ahead of
 * the module under test, mounts it as the Balance screen and returns functions that read or move
 * the running app. The tests then watch mainly which route is open and whose turn it is: an offer
 * keeps the turn while it is open, and hands it on after the customer returns.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { subDays } from 'date-fns';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { flagClient } from '@/core/flags/flagClient';
import {
  updatePostOnboarding,
  updatePostOnboardingProductIntent,
} from '@/core/onboarding/onboardingSlice';
import { TriggerTourContext } from '@/core/popovers/tours';
import type { ProductType } from '@/core/products/productTypes';
import {
  freeSequencer,
  selectActiveModule,
  type UIModule,
  uiModuleSequence,
} from '@/core/sequencer/uiSequencerSlice';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { enableInterstitialCrossSellScreenFeatureExperience } from '@/core/store/slices/appSlice';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { useDelayedNavigateToCrossSellInterstitial } from './useDelayedNavigateToCrossSellInterstitial';
import { useHomeFTUXPopovers } from './useHomeFTUXPopovers';
import { useNavigateToCrossSellInterstitial } from './useNavigateToCrossSellInterstitial';
import type { BalanceModule } from './useOpenOnBalance';
import { useShowPostOnboardingCrossSell } from './useShowPostOnboardingCrossSell';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const Stack = createNativeStackNavigator();
/**
 * Offers are left blank, as the tests judge by route name and params.
 */
const Nothing = () => null;

/**
 * Mounts one hook by itself, so that the next module's turn can be observed instead of being used
 * up by that module.
 */
function DirectDepositOffer() {
  useNavigateToCrossSellInterstitial();
  return null;
}

function CashPlusOffer() {
  useDelayedNavigateToCrossSellInterstitial();
  return null;
}

function HomePopovers() {
  useHomeFTUXPopovers();
  return null;
}

function PostOnboardingOffer() {
  useShowPostOnboardingCrossSell({ screen: 'Balance', isReady: true });
  return null;
}

/**
 * Shared by all homes in this file, so its call count adds up across mounts.
 */
const triggerTour = jest.fn(async () => {});

/** The home screen of a checking customer, at the turn of the module. */
async function showHome(
  module: BalanceModule,
  Module: ComponentType,
  {
    openedDaysAgo = 3,
    channel = 'FRONT_DOOR',
    intent = 'vantu_credit_insights' as ProductType,
    held = '',
  } = {},
) {
  // Answers go by URL: feature flags, an empty pocket list, and for other requests a body with the
  // opening date. The default of 3 days just meets the minimum for the paid tier.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { url } = input as Request;
    if (url.includes('features')) {
      return Response.json({
        show_dd_onboarding_interstitial: 'AVAILABLE',
        show_popover_tours: 'AVAILABLE',
      });
    }
    if (url.includes('pockets')) return Response.json([]);
    return Response.json({ account_open_date: subDays(Date.now(), openedDaysAgo).toISOString() });
  });
  const store = createStore();
  const navigation = createNavigationContainerRef();
  store.dispatch(updateUserId('me'));
  // The chosen product must not be held already. Choosing vantu_credit_insights gives a customer
  // with vantu_banking, choosing vantu_banking one with vantu_wallet; a product passed as held
  // replaces either.
  const other = intent === 'vantu_banking' ? 'vantu_wallet' : 'vantu_banking';
  const enrollments = { [held || other]: { id: 'held', display_status: 'ON' } };
  store.dispatch(updateSession({ enrollments } as Session));
  // Without this the direct-deposit module would find its experience disabled and free its turn
  // without an offer.
  store.dispatch(
    enableInterstitialCrossSellScreenFeatureExperience({
      name: 'ONBOARDING_DD_INTERSTITIAL_CROSS_SELL',
    }),
  );
  store.dispatch(updatePostOnboarding({ channel }));
  store.dispatch(updatePostOnboardingProductIntent(intent));
  const turns = uiModuleSequence.Balance;
  const endTurns = (modules: readonly UIModule[]) => {
    for (const each of modules) store.dispatch(freeSequencer({ module: each, screen: 'Balance' }));
  };
  // Done before rendering, so the module has its turn from the first render on. The BalanceModule
  // type keeps indexOf from giving -1, with which slice would end all turns but the last.
  endTurns(turns.slice(0, turns.indexOf(module)));
  await renderInKit(
    <Provider store={store}>
      <TriggerTourContext value={{ triggerTour, getApplicableTourPopovers: () => [] }}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Balance" component={Module} />
            <Stack.Screen name="CrossSell" component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
      </TriggerTourContext>
    </Provider>,
  );
  // Functions rather than values, because the tests ask again after each move.
  return {
    campaign: () => store.getState().utms.utms.utm_content,
    // A push leaves Balance mounted beneath, so its state survives and only its focus is lost.
    leave: () => act(async () => navigation.dispatch(StackActions.push('CrossSell'))),
    route: () => navigation.getCurrentRoute(),
    goBack: () => act(async () => navigation.goBack()),
    endTurns: () => act(async () => endTurns(turns)),
    isErrorShown: () => store.getState().app.errorModal.isVisible,
    turn: () => selectActiveModule('Balance')(store.getState()),
  };
}

const PLUS_MARKER = 'me:SEEN_DELAYED_VANTU_CASH_PLUS_INTERSTITIAL';
/**
 * Other flags keep the default that their caller passes, so only the experiment is steered.
 */
const setVariation = (variation: string) =>
  jest
    .spyOn(flagClient, 'variation')
    .mockImplementation((key, defaultValue) =>
      key === 'comparison-table-interstitial-experiment' ? (variation as never) : defaultValue,
    );

// The tests share the customer me, so a marker left in storage could suppress the offer in the
// next one.
beforeEach(() => AsyncStorage.clear());

test('whoever leaves the direct-deposit offer without taking it up doesn’t get it again', async () => {
  const home = await showHome('cross-sell-interstitial', DirectDepositOffer);
  await waitFor(() =>
    expect(home.route()?.params).toEqual({ screen: 'DirectDepositInterstitialCrossSell' }),
  );
  // The offer is open and its turn still held, so the next module has to wait.
  expect(home.turn()).toBe('cross-sell-interstitial');
  await home.goBack();
  // Opening the offer switched the experience off; back in focus, the hook finds it disabled and
  // frees the turn.
  await waitFor(() => expect(home.turn()).toBe('vantu-cash-plus-interstitial'));
  expect(home.route()?.name).toBe('Balance');
});

test.each([
  ['variation_test', 'VantuCashPlusInterstitialComparison'],
  ['control', 'VantuCashPlusInterstitialCrossSell'],
])('in the group %s the paid tier is offered by %s, once', async (variation, offer) => {
  setVariation(variation);
  await AsyncStorage.setItem('me:DID_DDA_CROSS_SELL', 'true');
  const home = await showHome('vantu-cash-plus-interstitial', CashPlusOffer);
  await waitFor(() => expect(home.route()?.params).toMatchObject({ screen: offer }));
  expect(home.turn()).toBe('vantu-cash-plus-interstitial');
  // The marker is there while the offer is still open, so it doesn't depend on how the customer
  // leaves.
  expect(await AsyncStorage.getItem(PLUS_MARKER)).toBe('true');
  await home.goBack();
  await waitFor(() => expect(home.turn()).toBe('post-onboarding-cross-sell-interstitial'));
});

// Each row breaks one condition and keeps the others: the variation, the origin, or the age, where
// 2 days fall short of 3.
test.each([
  ['a group without the offer', 'variation_not_eligible', 'true', {}],
  ['a customer who opened the account at once', 'control', 'false', {}],
  ['an account of two days', 'control', 'true', { openedDaysAgo: 2 }],
])('%s: the turn goes on, and the paid tier can still be offered', async (...situation) => {
  const [, variation, cameFromWallet, account] = situation;
  setVariation(variation);
  await AsyncStorage.setItem('me:DID_DDA_CROSS_SELL', cameFromWallet);
  const home = await showHome('vantu-cash-plus-interstitial', CashPlusOffer, account);
  await waitFor(() => expect(home.turn()).toBe('post-onboarding-cross-sell-interstitial'));
  expect(home.route()?.name).toBe('Balance');
  // An offer that was withheld must not use up its single chance.
  expect(await AsyncStorage.getItem(PLUS_MARKER)).toBeNull();
});

// The columns are the chosen product, the channel, the expected utm_content and the screen that
// opens.
test.each<[ProductType, string, string, string]>([
  ['vantu_credit_insights', 'FRONT_DOOR', 'front_door', 'ActivateCreditInsights'],
  ['vantu_credit_insights', 'ORGANIC', '', 'ActivateCreditInsights'],
  ['vantu_banking', 'FRONT_DOOR', 'X_SELL_TO_DDA_VIA_FRONT_DOOR', 'DDACrossSellInterstitialTamlo'],
])('who chose %s by %s is led to it once', async (intent, channel, campaign, screen) => {
  const home = await showHome('post-onboarding-cross-sell-interstitial', PostOnboardingOffer, {
    intent,
    channel,
  });
  await waitFor(() => expect(home.route()?.params).toEqual({ screen }));
  expect(home.campaign()).toBe(campaign);
  expect(home.turn()).toBe('post-onboarding-cross-sell-interstitial');
  await home.goBack();
  await waitFor(() => expect(home.turn()).toBe('credit-card-interstitial'));
  expect(home.route()?.name).toBe('Balance');
});

// The turn goes on to the credit card without an error modal.
test('who chose checking and has the small account is offered nothing that would be refused', async () => {
  const home = await showHome('post-onboarding-cross-sell-interstitial', PostOnboardingOffer, {
    intent: 'vantu_banking',
    held: 'vantu_banking_lite',
  });
  await waitFor(() => expect(home.turn()).toBe('credit-card-interstitial'));
  expect(home.isErrorShown()).toBe(false);
});

test('the tour begins when the customer comes back to a home that has loaded, once, and keeps nobody waiting', async () => {
  const home = await showHome('popovers', HomePopovers);
  await waitFor(() => expect(home.turn()).toBe('celebrations'));
  await home.endTurns();
  // Even with every turn over, the tour waits until the customer has left and returned.
  expect(triggerTour).not.toHaveBeenCalled();
  // The first return starts the tour, and the second shows that another one doesn't start it anew.
  for (let visit = 0; visit < 2; visit++) {
    await home.leave();
    await home.goBack();
    await waitFor(() => expect(triggerTour).toHaveBeenCalledTimes(1));
  }

  await screen.unmount();
  // This home has a new store, so what remembers the tour must outlive the first one. The count of
  // 1 below still stems from the earlier home.
  const next = await showHome('popovers', HomePopovers);
  await waitFor(() => expect(next.turn()).toBe('celebrations'));
  expect(triggerTour).toHaveBeenCalledTimes(1);
});
