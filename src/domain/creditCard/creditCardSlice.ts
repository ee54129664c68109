import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';
import type { CreditCardTransaction } from './endpoints';

type CreditCardState = { selectedTransaction?: CreditCardTransaction };

const initialState: CreditCardState = {};

/** The transaction that a list has opened: its page shows it without asking again. */
export const creditCardSlice = createSlice({
  name: 'creditCard',
  initialState,
  reducers: {
    setSelectedTransaction(state, { payload }: PayloadAction<CreditCardTransaction>) {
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

export const selectCreditCardSelectedTransaction = (state: RootState) =>
  creditCardSlice.selectSlice(state).selectedTransaction;
