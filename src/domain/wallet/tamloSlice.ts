import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';

type TamloState = {
  /** How a shopper came from the partner's checkout. */
  ecom: { manageMode?: boolean; crewlineCrossSellMode?: boolean };
  /** What links brought along. */
  wallet: { authCode?: string; latestDealAuthCode?: string; crewlineData?: string };
};

const initialState: TamloState = { ecom: {}, wallet: {} };

/** What the wallet keeps on the device while a customer signs up for it. */
export const tamloSlice = createSlice({
  name: 'tamlo',
  initialState,
  reducers: {
    clearEcomState(state) {
      state.ecom = {};
    },
    updateTamloEcomManageMode({ ecom }, { payload }: PayloadAction<boolean>) {
      ecom.manageMode = payload;
    },
    updateTamloEcomCREWLINECrossSellMode({ ecom }, { payload }: PayloadAction<boolean>) {
      ecom.crewlineCrossSellMode = payload;
    },
    updateTamloWalletAuthCode({ wallet }, { payload }: PayloadAction<string | undefined>) {
      wallet.authCode = payload;
    },
    updateTamloWalletLatestDealAuthCode(
      { wallet },
      { payload }: PayloadAction<string | undefined>,
    ) {
      wallet.latestDealAuthCode = payload;
    },
    updateTamloWalletCREWLINEData({ wallet }, { payload }: PayloadAction<string>) {
      wallet.crewlineData = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const {
  clearEcomState,
  updateTamloEcomManageMode,
  updateTamloEcomCREWLINECrossSellMode,
  updateTamloWalletAuthCode,
  updateTamloWalletLatestDealAuthCode,
  updateTamloWalletCREWLINEData,
} = tamloSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof tamloSlice> {}
}

joinSlice(tamloSlice);
