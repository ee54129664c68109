/*
 * Checks that the function from useDDACrossSellExitCleanup gives up the turn an offer held and
 * clears its entry point. showOffer builds a store in which the module under test is next in line,
 * puts the entry point in it and renders the hook; the tests then end the offer and read the store
 * again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { selectDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSelectors';
import {
  onCrossSellExitStateCleanup,
  updateDDACrossSellEntryPoint,
} from '@/core/onboarding/onboardingSlice';
import {
  freeSequencer,
  type SequencedScreen,
  selectActiveModule,
  type UIModule,
  uiModuleSequence,
} from '@/core/sequencer/uiSequencerSlice';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import type { CrossSellEntryPoint } from '@/domain/crossSell/entryPoint';
import { useDDACrossSellExitCleanup } from './useDDACrossSellExitCleanup';

async function showOffer(entryPoint: CrossSellEntryPoint, module: UIModule, on: SequencedScreen) {
  const store = createStore();
  vantuStore.setStore(store);
  // Frees each module that stands before this one, since only the first one not yet freed is
  // active. For the third in line, slice(0, 2) frees two.
  const turns: readonly UIModule[] = uiModuleSequence[on];
  for (const earlier of turns.slice(0, turns.indexOf(module))) {
    store.dispatch(freeSequencer({ module: earlier, screen: on }));
  }
  // Has to come before the hook renders: the hook remembers the entry point it saw while
  // rendering.
  store.dispatch(updateDDACrossSellEntryPoint(entryPoint));
  const { result } = await renderHook(useDDACrossSellExitCleanup, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return {
    store,
    endOffer: () => act(() => result.current()),
    hasTurn: () => selectActiveModule(on)(store.getState()) === module,
  };
}

test.each<[CrossSellEntryPoint, UIModule, SequencedScreen]>([
  [{ trigger: 'TAMLO_ECOMM_POST_SIGN_IN' }, 'tamlo-ecomm-vantu-cash-interstitial', 'WalletLanding'],
  [{ trigger: 'POST_ONBOARDING' }, 'post-onboarding-cross-sell-interstitial', 'Balance'],
  [
    { trigger: 'POST_ONBOARDING', payload: { sequenceScreen: 'ProfileLanding' } },
    'post-onboarding-cross-sell-interstitial',
    'ProfileLanding',
  ],
])(
  'after an offer by %j the turn of %s on %s is over, whoever cleared it before',
  async (...of) => {
    const offer = await showOffer(...of);
    expect(offer.hasTurn()).toBe(true);
    // With the entry point gone from the store, the hook has only its remembered copy to find the
    // turn by.
    await act(() => onCrossSellExitStateCleanup());
    await offer.endOffer();
    expect(offer.hasTurn()).toBe(false);
  },
);

// CANCELLED_LOAN has no case in freeItsTurn, so popovers stays active on Balance while the entry
// point is still cleared.
test('an offer that came in nobody’s turn ends without ending one', async () => {
  const offer = await showOffer({ trigger: 'CANCELLED_LOAN' }, 'popovers', 'Balance');
  await offer.endOffer();
  expect(selectDDACrossSellEntryPoint(offer.store.getState())).toBeUndefined();
  expect(offer.hasTurn()).toBe(true);
});
