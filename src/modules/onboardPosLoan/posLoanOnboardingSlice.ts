import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import type { VerifiedUSPSAddress } from '@/core/forms/address/addressShapes';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';

/** An address of the application: as the post writes it, and as it was entered. */
export type PosLoanAddress = {
  verifiedAddress?: VerifiedUSPSAddress;
  originalAddress?: VerifiedUSPSAddress;
};

type PosLoanOnboardingState = { homeAddress?: PosLoanAddress; previousAddress?: PosLoanAddress };

const initialState: PosLoanOnboardingState = {};

/** What a pay-later application in a partner's page collects before it is sent. */
export const posLoanOnboardingSlice = createSlice({
  name: 'posLoanOnboarding',
  initialState,
  reducers: {
    updatePosLoanHomeAddress(state, { payload }: PayloadAction<PosLoanAddress>) {
      state.homeAddress = payload;
    },
    updatePosLoanPreviousAddress(state, { payload }: PayloadAction<PosLoanAddress>) {
      state.previousAddress = payload;
    },
    clearPosLoanOnboardingState: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
  selectors: {
    selectPosLoanHomeAddressV2: ({ homeAddress }) => homeAddress,
    selectPosLoanPreviousAddressV2: ({ previousAddress }) => previousAddress,
  },
});

export const {
  updatePosLoanHomeAddress,
  updatePosLoanPreviousAddress,
  clearPosLoanOnboardingState,
} = posLoanOnboardingSlice.actions;
export const { selectPosLoanHomeAddressV2, selectPosLoanPreviousAddressV2 } =
  posLoanOnboardingSlice.selectors;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof posLoanOnboardingSlice> {}
}

joinSlice(posLoanOnboardingSlice);
