import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import type { AmountChoice } from './amounts';

/** What the customer has chosen in the sheet so far. */
export type PaySheetChoices = {
  amountToPay?: AmountChoice;
  /** The last amount of the customer's own, in dollars. */
  customAmount?: number;
  paymentSource?: FinancialDevice;
  /** Such as "2025-09-07". */
  paymentDate?: string;
};

type PaySheetState = PaySheetChoices & {
  /** The customer left the sheet to add an account, and comes back to it. */
  shouldOpenSheet: boolean;
};

const initialState: PaySheetState = { shouldOpenSheet: false };

/** Keeps what was chosen while the customer is away to add an account to pay from. */
export const paySheetSlice = createSlice({
  name: 'paySheet',
  initialState,
  reducers: {
    goBackToSheet: (_state, { payload }: PayloadAction<PaySheetChoices>) => ({
      ...payload,
      shouldOpenSheet: true,
    }),
    clearSheetState: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { goBackToSheet, clearSheetState } = paySheetSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof paySheetSlice> {}
}

joinSlice(paySheetSlice);

export const selectPaySheetState = (state: RootState) => paySheetSlice.selectSlice(state);
export const selectShouldOpenPaySheet = (state: RootState) =>
  selectPaySheetState(state).shouldOpenSheet;
