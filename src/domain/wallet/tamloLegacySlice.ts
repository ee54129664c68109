import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';

type TamloLegacyState = {
  status: string;
  partnerPaymentReferenceId?: string;
  qrCode?: string;
  sessionId?: string;
};

const initialState: TamloLegacyState = { status: 'CARD_INITIALIZING' };

/** A payment at a register as it was kept before `tamloSlice`. No screen uses it any more. */
export const tamloLegacySlice = createSlice({
  name: 'tamloLegacy',
  initialState,
  reducers: {
    clearTamlo: () => initialState,
    updateTamloPartnerPaymentReferenceId(state, { payload }: PayloadAction<string>) {
      state.partnerPaymentReferenceId = payload;
    },
    updateTamloQrCode(state, { payload }: PayloadAction<string>) {
      state.qrCode = payload;
    },
    updateSessionId(state, { payload }: PayloadAction<string>) {
      state.sessionId = payload;
    },
    updateTamloStatus(state, { payload }: PayloadAction<string>) {
      state.status = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof tamloLegacySlice> {}
}

joinSlice(tamloLegacySlice);
