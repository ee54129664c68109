import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import type { ProductType } from '@/core/products/productTypes';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { vantuStore } from '@/core/store/vantuStore';
import type { LinkHandover, OnboardingRecord, OnboardingState } from './OnboardingState';

const initialState: OnboardingState = {
  onboarding: {
    entryPoint: '',
    tamloGrvPoweredAuthFlow: { isInFlow: false },
    onboardingFrontDoorState: {},
    totalSteps: 0,
    shouldSeeSpendDownPopover: false,
    visitedPages: [],
    visitedPagesPosition: 0,
  },
  crossSell: { ddaApplications: {} },
  postOnboarding: undefined,
};

/** Sets one value of the current onboarding. */
const setter =
  <Field extends keyof OnboardingRecord>(field: Field) =>
  (state: OnboardingState, { payload }: PayloadAction<NonNullable<OnboardingRecord[Field]>>) => {
    state.onboarding[field] = payload;
  };

type ForApplication = PayloadAction<{ forApplicationId: string }>;

/** What the onboarding flows of all products collect before and during an application. */
export const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState,
  reducers: {
    updateProductIntent: setter('productIntent'),
    clearProductIntent({ onboarding }) {
      onboarding.productIntent = undefined;
    },
    updatePartner: setter('partner'),
    clearPartner({ onboarding }) {
      onboarding.partner = undefined;
    },
    updateEntryPoint: setter('entryPoint'),
    updatePartnerHandover({ onboarding }, { payload }: PayloadAction<LinkHandover>) {
      Object.assign(onboarding, payload);
    },
    updateApplicationId: setter('applicationId'),
    updateApplication: setter('application'),
    /** Of an application that has expired nothing can be used any more. */
    clearApplication({ onboarding }) {
      onboarding.application = undefined;
      onboarding.applicationId = undefined;
    },
    updateTamloEntryPoint: setter('tamloEntryPoint'),
    updateTamloGrvPoweredAuthFlow(
      { onboarding },
      { payload }: PayloadAction<{ isInFlow?: boolean; emailOwnershipToken?: string }>,
    ) {
      Object.assign(onboarding.tamloGrvPoweredAuthFlow, payload);
    },
    updateTamloV2EntryPoint: setter('tamloV2EntryPoint'),
    updateQuilletContext: setter('quilletContext'),
    updateShopperContext: setter('shopperContext'),
    updateCardActivation: setter('cardActivation'),
    updateMailingAddress: setter('mailingAddress'),
    resetMailingAddress({ onboarding }) {
      onboarding.mailingAddress = undefined;
    },
    updateAcceptedTermsAndConditions: setter('acceptedTermsAndConditions'),

    updateOnboardingFrontDoorVisited({ onboarding }, { payload }: PayloadAction<boolean>) {
      onboarding.onboardingFrontDoorState.visited = payload;
    },
    updateOnboardingFrontDoorGettingKYCRoute({ onboarding }, { payload }: PayloadAction<boolean>) {
      onboarding.onboardingFrontDoorState.isGettingKYCRoute = payload;
    },

    addPageToVisitedPages({ onboarding }, { payload: routeName }: PayloadAction<string>) {
      onboarding.visitedPages.push(routeName);
    },
    /** For a choice that leads another way than the last time. */
    forgetPagesAhead({ onboarding }) {
      onboarding.visitedPages.splice(onboarding.visitedPagesPosition + 1);
    },
    moveVisitedPagesPositionForward({ onboarding }) {
      onboarding.visitedPagesPosition += 1;
    },
    moveVisitedPagesPositionBack({ onboarding }) {
      // The way back may lead out of the onboarding, which has no page before its first.
      onboarding.visitedPagesPosition = Math.max(0, onboarding.visitedPagesPosition - 1);
    },

    updateTotalSteps: setter('totalSteps'),
    updateShouldSeeSpendDownPopover: setter('shouldSeeSpendDownPopover'),

    updateDDAPartnerBank: setter('ddaPartnerBank'),
    updateDDACrossSellEntryPoint: setter('ddaCrossSellEntryPoint'),
    /** What was reviewed for an application stays known; the next offer starts from its own place. */
    clearDDACrossSell({ onboarding }) {
      onboarding.ddaCrossSellEntryPoint = undefined;
      onboarding.ddaPartnerBank = undefined;
      onboarding.totalSteps = 0;
    },
    setDDACrossSellApplication(
      { crossSell: { ddaApplications } },
      { payload }: PayloadAction<{ forApplicationId: string; isReapply: boolean }>,
    ) {
      ddaApplications[payload.forApplicationId] ??= {
        isReapply: payload.isReapply,
        sawDeniedScreenThisSession: false,
        hasReviewedNameScreen: false,
        hasReviewedEmailScreen: false,
        hasReviewedContactInfoScreen: false,
        hasReviewedIdentityScreen: false,
        hasReviewedAddressScreen: false,
      };
    },
    updateDidSeeDeniedDDACrossSellScreen({ crossSell }, { payload }: ForApplication) {
      const application = crossSell.ddaApplications[payload.forApplicationId];
      if (application) application.sawDeniedScreenThisSession = true;
    },
    updateHasReviewedDDACrossSellIdentityScreen({ crossSell }, { payload }: ForApplication) {
      const application = crossSell.ddaApplications[payload.forApplicationId];
      if (application) application.hasReviewedIdentityScreen = true;
    },

    updatePosLoanId: setter('posLoanId'),
    updatePosLoanLoanAmount: setter('posLoanLoanAmount'),
    updatePosLoanOfferId: setter('posLoanOfferId'),
    updatePosLoanPaymentMethodAccountId: setter('posLoanPaymentMethodAccountId'),
    updatePosLoanTILUrl: setter('posLoanTILUrl'),

    updatePostOnboarding(state, { payload }: PayloadAction<{ channel: string }>) {
      state.postOnboarding = { ...state.postOnboarding, ...payload };
    },
    updatePostOnboardingProductIntent(state, { payload }: PayloadAction<ProductType>) {
      state.postOnboarding = { ...state.postOnboarding, productIntent: payload };
    },
    clearPostOnboarding(state) {
      state.postOnboarding = undefined;
    },

    clearOnboardingState: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const {
  updateProductIntent,
  clearProductIntent,
  updatePartner,
  clearPartner,
  updateEntryPoint,
  updatePartnerHandover,
  updateApplicationId,
  updateApplication,
  clearApplication,
  updateTamloEntryPoint,
  updateTamloGrvPoweredAuthFlow,
  updateTamloV2EntryPoint,
  updateQuilletContext,
  updateShopperContext,
  updateCardActivation,
  updateMailingAddress,
  resetMailingAddress,
  updateAcceptedTermsAndConditions,
  updateOnboardingFrontDoorVisited,
  updateOnboardingFrontDoorGettingKYCRoute,
  addPageToVisitedPages,
  forgetPagesAhead,
  moveVisitedPagesPositionForward,
  moveVisitedPagesPositionBack,
  updateTotalSteps,
  updateShouldSeeSpendDownPopover,
  updateDDAPartnerBank,
  updateDDACrossSellEntryPoint,
  clearDDACrossSell,
  setDDACrossSellApplication,
  updateDidSeeDeniedDDACrossSellScreen,
  updateHasReviewedDDACrossSellIdentityScreen,
  updatePosLoanId,
  updatePosLoanLoanAmount,
  updatePosLoanOfferId,
  updatePosLoanPaymentMethodAccountId,
  updatePosLoanTILUrl,
  updatePostOnboarding,
  updatePostOnboardingProductIntent,
  clearPostOnboarding,
  clearOnboardingState,
} = onboardingSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof onboardingSlice> {}
}

joinSlice(onboardingSlice);

/** Called, not dispatched, when a customer leaves the offer of a checking account. */
export const onCrossSellExitStateCleanup = () => {
  vantuStore.store.dispatch(clearDDACrossSell());
};
