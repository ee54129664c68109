/*
 * Keeps one flag in the store: whether a transfer abroad was completed. The slice joins the store
 * as a side effect of loading this module, so the module must be imported before the selector can
 * find its state. When the customer leaves, the flag falls back to false for the next one.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

const initialState = { hasCompletedGlobalTransfer: false };

export const globalTransferSlice = createSlice({
  name: 'globalTransfer',
  initialState,
  reducers: {
    updateHasCompletedGlobalTransfer(state, { payload }: PayloadAction<boolean>) {
      state.hasCompletedGlobalTransfer = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

/**
 * This informs the type checker only; joinSlice below does the work at run time.
 */
declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof globalTransferSlice> {}
}

joinSlice(globalTransferSlice);

export const { updateHasCompletedGlobalTransfer } = globalTransferSlice.actions;

/** Whether the customer sent money abroad since the app was opened. */
export const selectHasCompletedGlobalTransfer = (state: RootState): boolean =>
  state.globalTransfer.hasCompletedGlobalTransfer;
