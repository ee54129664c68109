import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import type { FormAddress, MailACheckAddress } from '@/core/forms/address/addressShapes';
import type { DDACrossSellEntryPoint } from '@/core/onboarding/OnboardingState';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

/** A check as far as the customer has filled it in. */
export type PendingCheck = {
  /** Dollars. */
  amount?: number;
  name?: string;
  address?: MailACheckAddress;
};

type BankingState = {
  mailACheck: PendingCheck;
  /** Where the permanent card goes, until it is ordered. Nothing else is mailed there. */
  cardMailingAddress?: FormAddress;
  /** Why the customer opened the account, if they did since the app was opened. */
  afterCrossSellMetadata?: { crossSellEntryPoint?: DDACrossSellEntryPoint };
};

const initialState: BankingState = { mailACheck: {} };

/** What the app remembers of customers of the checking account until it closes. */
export const bankingSlice = createSlice({
  name: 'banking',
  initialState,
  reducers: {
    updateMailingAddress(state, { payload }: PayloadAction<FormAddress | undefined>) {
      state.cardMailingAddress = payload;
    },
    updateMailACheckAmount({ mailACheck }, { payload }: PayloadAction<number>) {
      mailACheck.amount = payload;
    },
    updateMailACheckName({ mailACheck }, { payload }: PayloadAction<string>) {
      mailACheck.name = payload;
    },
    updateMailACheckAddress({ mailACheck }, { payload }: PayloadAction<MailACheckAddress>) {
      mailACheck.address = payload;
    },
    clearMailACheck(state) {
      state.mailACheck = {};
    },
    updateAfterCrossSellMetadata(
      state,
      { payload }: PayloadAction<BankingState['afterCrossSellMetadata']>,
    ) {
      state.afterCrossSellMetadata = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const {
  updateMailingAddress,
  updateMailACheckAmount,
  updateMailACheckName,
  updateMailACheckAddress,
  clearMailACheck,
  updateAfterCrossSellMetadata,
} = bankingSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof bankingSlice> {}
}

joinSlice(bankingSlice);

export const selectBanking = (state: RootState) => bankingSlice.selectSlice(state);
export const selectUserMailingAddress = (state: RootState) =>
  selectBanking(state).cardMailingAddress;
export const selectMailACheck = (state: RootState) => selectBanking(state).mailACheck;
