/*
 * Holds the transaction that was picked in one place so that another can show it, without passing
 * it along. It joins the store when the module is imported, and customerLeft empties it, so that
 * the next customer doesn't see it.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';
import type { CreditCardTransaction } from './endpoints';

const initialState: { selectedTransaction?: CreditCardTransaction } = {};

export const creditCardSlice = createSlice({
  name: 'creditCard',
  initialState,
  reducers: {
    /** The one whose details open next. */
    setSelectedTransaction: (state, { payload }: PayloadAction<CreditCardTransaction>) => {
      state.selectedTransaction = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { setSelectedTransaction } = creditCardSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof creditCardSlice> {}
}

joinSlice(creditCardSlice);

/**
 * Gives undefined until a transaction was picked, and again after customerLeft.
 */
export const selectCreditCardSelectedTransaction = (state: RootState) =>
  creditCardSlice.selectSlice(state).selectedTransaction;
