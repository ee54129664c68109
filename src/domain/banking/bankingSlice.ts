import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

type BankingState = {
  /** Where the permanent card goes, until it is ordered. Nothing else is mailed there. */
  cardMailingAddress?: FormAddress;
};

const initialState: BankingState = {};

/** What customers of the checking account have entered and not sent yet. */
export const bankingSlice = createSlice({
  name: 'banking',
  initialState,
  reducers: {
    updateMailingAddress(state, { payload }: PayloadAction<FormAddress | undefined>) {
      state.cardMailingAddress = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { updateMailingAddress } = bankingSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof bankingSlice> {}
}

joinSlice(bankingSlice);

export const selectBanking = (state: RootState) => bankingSlice.selectSlice(state);
export const selectUserMailingAddress = (state: RootState) =>
  selectBanking(state).cardMailingAddress;
