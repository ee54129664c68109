import type { Action } from '@reduxjs/toolkit';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import {
  selectIsWelcomeScreenEntryPoint,
  selectUserOnboardedThroughReferAFriend,
} from './onboardingSelectors';
import {
  clearOnboardingState,
  onCrossSellExitStateCleanup,
  setDDACrossSellApplication,
  updateDDACrossSellEntryPoint,
  updateEntryPoint,
  updateHasReviewedDDACrossSellIdentityScreen,
  updatePartnerHandover,
} from './onboardingSlice';

function after(...actions: Action[]) {
  const store = createStore();
  vantuStore.setStore(store);
  for (const action of actions) store.dispatch(action);
  return store.getState();
}

const forApplicationId = 'a1';

test('an application offered again keeps what was reviewed, also after the offer was left', () => {
  after(
    updateDDACrossSellEntryPoint({ trigger: 'TAMLO_DEFAULT' }),
    setDDACrossSellApplication({ forApplicationId, isReapply: true }),
    updateHasReviewedDDACrossSellIdentityScreen({ forApplicationId }),
    setDDACrossSellApplication({ forApplicationId, isReapply: false }),
  );
  onCrossSellExitStateCleanup();

  const { crossSell, onboarding } = vantuStore.store.getState().onboarding;
  expect(onboarding.ddaCrossSellEntryPoint).toBeUndefined();
  expect(crossSell.ddaApplications.a1).toMatchObject({
    isReapply: true,
    hasReviewedIdentityScreen: true,
    hasReviewedNameScreen: false,
  });

  vantuStore.store.dispatch(clearOnboardingState());
  expect(vantuStore.store.getState().onboarding.crossSell.ddaApplications).toEqual({});
});

test('only a referred customer counts as referred', () => {
  const referralDetails = { referralCode: 'r', campaignId: 'c' };
  const isReferred = (handover: Parameters<typeof updatePartnerHandover>[0]) =>
    selectUserOnboardedThroughReferAFriend(after(updatePartnerHandover(handover)));
  expect(isReferred({ channel: 'REFER_A_FRIEND' })).toBe(false);
  expect(isReferred({ referralDetails })).toBe(false);
  expect(isReferred({ channel: 'REFER_A_FRIEND', referralDetails })).toBe(true);
});

test.each([
  ['welcome', true],
  ['welcome-back', false],
])('entered from %s', (entryPoint, isWelcome) => {
  expect(selectIsWelcomeScreenEntryPoint(after(updateEntryPoint(entryPoint)))).toBe(isWelcome);
});
