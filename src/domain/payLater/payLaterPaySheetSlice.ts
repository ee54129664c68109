import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';

type PaySheetState = {
  /** The customer left the sheet to add a payment method, and comes back to it. */
  shouldOpenSheet: boolean;
  /** The method that was added. */
  selectedPaymentMethodId?: string;
};

const initialState: PaySheetState = { shouldOpenSheet: false };

export const payLaterPaySheetSlice = createSlice({
  name: 'payLaterPaySheet',
  initialState,
  reducers: {
    setPayLaterPaySheetState: (_state, { payload }: PayloadAction<Partial<PaySheetState>>) => ({
      shouldOpenSheet: payload.shouldOpenSheet ?? false,
      selectedPaymentMethodId: payload.selectedPaymentMethodId,
    }),
    clearSelectedPaymentMethodId(state) {
      state.selectedPaymentMethodId = undefined;
    },
    goBackToSheet(state) {
      state.shouldOpenSheet = true;
    },
    clearGoBackToSheet(state) {
      state.shouldOpenSheet = false;
    },
  },
  selectors: {
    selectShouldOpenPayLaterPaySheet: (state) => state.shouldOpenSheet,
    selectSelectedPaymentMethodId: (state) => state.selectedPaymentMethodId,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const {
  setPayLaterPaySheetState,
  clearSelectedPaymentMethodId,
  goBackToSheet,
  clearGoBackToSheet,
} = payLaterPaySheetSlice.actions;
export const { selectShouldOpenPayLaterPaySheet, selectSelectedPaymentMethodId } =
  payLaterPaySheetSlice.selectors;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof payLaterPaySheetSlice> {}
}

joinSlice(payLaterPaySheetSlice);
