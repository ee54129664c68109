/*
 * Keeps one flag that tells whether to show the celebration for money set aside. It starts as
 * false, is set by the action and falls back to false when customerLeft is dispatched. Importing
 * the module joins the slice to the store.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

const initialState = { showCBSetAsideFundsCelebration: false };

export const creditBuilderSlice = createSlice({
  name: 'creditBuilder',
  initialState,
  reducers: {
    setShowSetAsideFundsSavingGoalCelebration(state, { payload }: PayloadAction<boolean>) {
      state.showCBSetAsideFundsCelebration = payload;
    },
  },
  extraReducers: (builder) => {
    // Returning initialState replaces the whole state, so nothing of it passes to the next
    // customer.
    builder.addCase(customerLeft, () => initialState);
  },
});

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof creditBuilderSlice> {}
}

joinSlice(creditBuilderSlice);

export const { setShowSetAsideFundsSavingGoalCelebration } = creditBuilderSlice.actions;

/** Whether the savings tab congratulates on the money put aside. */
export const shouldShowCBSetAsideFundsCelebration = (state: RootState) =>
  state.creditBuilder.showCBSetAsideFundsCelebration;
