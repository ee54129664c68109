import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

type PaymentMethodParams = {
  /** The account to pay, in place of that of the screen below the sheet. */
  pocketId?: string;
  /** What pays, as chosen outside the sheet. */
  inputSelectedPaymentAccountId?: string;
  /** Dollars, as chosen before the customer left the sheet for that. */
  amount?: number;
};

type RepaymentState = {
  isActionSheetVisible: boolean;
  selectedPaymentMethodParams: PaymentMethodParams;
};

const initialState: RepaymentState = {
  isActionSheetVisible: false,
  selectedPaymentMethodParams: {},
};

/** Any screen may ask for the way to pay; the credit builder's page opens it once the customer is there. */
export const creditBuilderRepaymentSlice = createSlice({
  name: 'creditBuilderRepayment',
  initialState,
  reducers: {
    setIsCreditBuilderRepaymentVisible(state) {
      state.isActionSheetVisible = true;
    },
    setSelectedCreditBuilderPaymentMethodParams(
      state,
      { payload }: PayloadAction<PaymentMethodParams>,
    ) {
      state.selectedPaymentMethodParams = payload;
    },
    clearCreditBuilderRepayment: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const {
  setIsCreditBuilderRepaymentVisible,
  setSelectedCreditBuilderPaymentMethodParams,
  clearCreditBuilderRepayment,
} = creditBuilderRepaymentSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof creditBuilderRepaymentSlice> {}
}

joinSlice(creditBuilderRepaymentSlice);

const selectCreditBuilderRepayment = (state: RootState) =>
  creditBuilderRepaymentSlice.selectSlice(state);
export const selectIsCreditBuilderRepaymentSheetVisible = (state: RootState) =>
  selectCreditBuilderRepayment(state).isActionSheetVisible;
export const selectCreditBuilderPaymentMethodParams = (state: RootState) =>
  selectCreditBuilderRepayment(state).selectedPaymentMethodParams;
