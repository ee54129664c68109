import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import type { VerifiedUSPSAddress } from '@/core/forms/address/addressShapes';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { PosLoanOffer } from './endpoints';

/** An address of the application: as the post writes it, and as it was entered. */
export type PosLoanAddress = {
  verifiedAddress?: VerifiedUSPSAddress;
  originalAddress?: VerifiedUSPSAddress;
};

/** What the shopper has taken. */
export type TakenLoan = {
  loanId: string;
  held: 'sending' | 'maybe' | 'loan';
  /** What the partner's page hears of a loan. */
  terms?: { termLength?: number; monthlyInstallmentAmount?: number };
};

type PosLoanOnboardingState = {
  /** The partner's id of the application. */
  posLoanId?: string;
  /** Proves the phone number to the lender. */
  idToken?: string;
  homeAddress?: PosLoanAddress;
  previousAddress?: PosLoanAddress;
  /** Dollars, as the link or the shopper wrote them. */
  loanAmount?: string;
  /** Where on the partner's site the shopper came from. */
  shopperContext?: string;
  /** What the shopper chose from: the lender may no longer name the others afterwards. */
  shownOffers?: PosLoanOffer[];
  /** What the shopper chose to pay with. */
  paymentMethodAccountId?: string;
  /** Written by `loanTaking` alone. */
  taken?: TakenLoan;
  /** Questions about the shopper that were answered, for whoever goes back among them. */
  posLoanKYCNavigation: { visitedPages: string[]; visitedPagesPosition: number };
};

type PosLoanLink = Pick<
  PosLoanOnboardingState,
  'posLoanId' | 'loanAmount' | 'shopperContext' | 'taken'
>;

const initialState: PosLoanOnboardingState = {
  posLoanKYCNavigation: { visitedPages: [], visitedPagesPosition: 0 },
};

/** What a pay-later application in a partner's page collects before it is sent. */
export const posLoanOnboardingSlice = createSlice({
  name: 'posLoanOnboarding',
  initialState,
  reducers: {
    /** A partner's link says for what the shopper comes. */
    beginPosLoan: (_, { payload }: PayloadAction<PosLoanLink>) => ({ ...initialState, ...payload }),
    updatePosLoanIdV2(state, { payload }: PayloadAction<string>) {
      state.posLoanId = payload;
    },
    updatePosLoanIdToken(state, { payload }: PayloadAction<string>) {
      state.idToken = payload;
    },
    updatePosLoanHomeAddress(state, { payload }: PayloadAction<PosLoanAddress>) {
      state.homeAddress = payload;
    },
    updatePosLoanPreviousAddress(state, { payload }: PayloadAction<PosLoanAddress>) {
      state.previousAddress = payload;
    },
    updatePosLoanLoanAmount(state, { payload }: PayloadAction<string>) {
      state.loanAmount = payload;
    },
    keepShownOffers(state, { payload }: PayloadAction<PosLoanOffer[]>) {
      state.shownOffers = payload;
    },
    updatePosLoanPaymentMethodAccountId(state, { payload }: PayloadAction<string>) {
      state.paymentMethodAccountId = payload;
    },
    updateTakenLoan(state, { payload }: PayloadAction<TakenLoan | undefined>) {
      state.taken = payload;
    },
    /** Each page says that it's the one shown, also when the shopper has come back to it. */
    setPosLoanKYCLandingPage(
      { posLoanKYCNavigation: navigation },
      { payload: page }: PayloadAction<string>,
    ) {
      const index = navigation.visitedPages.indexOf(page);
      navigation.visitedPagesPosition = index < 0 ? navigation.visitedPages.length : index;
    },
    addPosLoanKYCPageToVisitedPages(
      { posLoanKYCNavigation: navigation },
      { payload: page }: PayloadAction<string>,
    ) {
      navigation.visitedPages.push(page);
    },
    movePosLoanKYCVisitedPagesPositionForward({ posLoanKYCNavigation: navigation }) {
      navigation.visitedPagesPosition += 1;
    },
    /** The same shopper begins another application. */
    beginAnotherPosLoan: ({ idToken }) => ({ ...initialState, idToken }),
    clearPosLoanOnboardingState: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
  selectors: {
    selectPosLoanOnboarding: (state) => state,
    selectPosLoanIdV2: ({ posLoanId }) => posLoanId,
    selectPosLoanIdToken: ({ idToken }) => idToken,
    selectPosLoanHomeAddressV2: ({ homeAddress }) => homeAddress,
    selectPosLoanPreviousAddressV2: ({ previousAddress }) => previousAddress,
    selectPosLoanLoanAmount: ({ loanAmount }) => loanAmount,
    selectPosLoanShopperContext: ({ shopperContext }) => shopperContext,
    selectShownOffers: ({ shownOffers }) => shownOffers,
    selectPosLoanPaymentMethodAccountId: ({ paymentMethodAccountId }) => paymentMethodAccountId,
    selectTakenLoan: ({ taken }) => taken,
  },
});

export const {
  beginPosLoan,
  updatePosLoanIdV2,
  updatePosLoanIdToken,
  updatePosLoanHomeAddress,
  updatePosLoanPreviousAddress,
  updatePosLoanLoanAmount,
  keepShownOffers,
  updatePosLoanPaymentMethodAccountId,
  updateTakenLoan,
  setPosLoanKYCLandingPage,
  addPosLoanKYCPageToVisitedPages,
  movePosLoanKYCVisitedPagesPositionForward,
  beginAnotherPosLoan,
  clearPosLoanOnboardingState,
} = posLoanOnboardingSlice.actions;
export const {
  selectPosLoanOnboarding,
  selectPosLoanIdV2,
  selectPosLoanIdToken,
  selectPosLoanHomeAddressV2,
  selectPosLoanPreviousAddressV2,
  selectPosLoanLoanAmount,
  selectPosLoanShopperContext,
  selectShownOffers,
  selectPosLoanPaymentMethodAccountId,
  selectTakenLoan,
} = posLoanOnboardingSlice.selectors;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof posLoanOnboardingSlice> {}
}

joinSlice(posLoanOnboardingSlice);
