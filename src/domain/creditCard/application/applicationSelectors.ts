import { createSelector } from '@reduxjs/toolkit';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import type { RootState } from '@/core/store/rootReducer';
import { creditCardOnboardingApi } from './creditCardOnboardingApi';
import { creditCardOnboardingSlice } from './creditCardOnboardingSlice';
import type { CreditCardApplicationFlow, CreditCardOffer } from './endpoints';

const { endpoints } = creditCardOnboardingApi;

const onboardingOf = (state: RootState) => creditCardOnboardingSlice.selectSlice(state).onboarding;

export const selectCreditCardActiveApplicationId = (state: RootState) =>
  onboardingOf(state).activeApplicationId;
export const selectCreditCardApplicationLeadId = (state: RootState) =>
  onboardingOf(state).applicationLeadId;
export const selectCreditCardQuickScreenUserId = (state: RootState) =>
  onboardingOf(state).quickScreenUserId;
export const selectCreditCardQuickScreenSig = (state: RootState) =>
  onboardingOf(state).quickScreenSig;
export const selectCreditCardEntryPoint = (state: RootState) =>
  onboardingOf(state).entryPoint ?? 'organic';

/** The application that the screens work on, once it has been read. */
export function selectCreditCardApplication(state: RootState) {
  const application_id = selectCreditCardActiveApplicationId(state);
  return application_id
    ? endpoints.getApplication.select({ application_id })(state).data?.application
    : undefined;
}

export function selectCreditCardQuickScreenDetails(state: RootState) {
  const userId = selectCreditCardQuickScreenUserId(state);
  if (!userId) return undefined;
  const sig = selectCreditCardQuickScreenSig(state);
  const key = { cc_quickscreen_user_id: userId, ...(sig && { sig }) };
  return endpoints.getQuickScreenDetails.select(key)(state).data ?? undefined;
}

/** How taking an application's offer has failed, if it has: by accepting it, or by applying for it. */
function selectFailures(state: RootState, fixedCacheKey: string) {
  const {
    acceptCreditCardOnboardingApplication: accept,
    submitCreditCardOnboardingApplication: submit,
  } = endpoints;
  return [accept, submit].flatMap(
    ({ select }) => select({ fixedCacheKey, requestId: undefined })(state).error ?? [],
  );
}

/** Whether an offer was taken, and nobody knows if that arrived, or what the card's bank makes of it. */
export function selectIsCreditCardOfferInDoubt(state: RootState): boolean {
  if (selectCreditCardApplication(state)?.state === 'DECISION_PENDED') return true;
  const id = selectCreditCardActiveApplicationId(state);
  return id !== undefined && selectFailures(state, id).some((error) => isReplyLost(error));
}

/** Whether the card's bank has refused to give what it had offered: it doesn't always say until when an offer stands. */
export const selectIsCreditCardOfferRefused = (state: RootState, applicationId: string): boolean =>
  selectFailures(state, applicationId).some((error) => !isReplyLost(error) && !isNotSent(error));

/** The road that a new application takes. An earlier application has no say in it. */
export const selectChosenApplicationFlow = (state: RootState): CreditCardApplicationFlow =>
  onboardingOf(state).creditCardApplicationFlow ?? 'PRE_QUALIFICATION';

export const selectCreditCardApplicationFlow = (state: RootState): CreditCardApplicationFlow =>
  selectCreditCardApplication(state)?.application_flow ?? selectChosenApplicationFlow(state);

/** Until it is decided, whoever holds a firm offer sees that one. */
export const selectCreditCardApplicationOffer = createSelector(
  [selectCreditCardApplication, selectCreditCardQuickScreenDetails],
  (application, firmOffer): CreditCardOffer | undefined => {
    const isFirm = application?.application_flow === 'QUICK_SCREEN';
    if (isFirm && application.state === 'STARTED') return firmOffer?.offer_details;
    const offer = application?.offers?.[0];
    // An application's offers needn't say which card they are for.
    const card_type = (isFirm && firmOffer?.offer_type) || 'CASH_REWARDS';
    return offer && { card_type, ...offer };
  },
);
