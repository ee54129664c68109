import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

const initialState = { patternDayTrades: 0 };

const investSlice = createSlice({
  name: 'invest',
  initialState,
  reducers: {
    setPatternDayTrades(state, { payload }: PayloadAction<number>) {
      state.patternDayTrades = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof investSlice> {}
}

joinSlice(investSlice);

export const { setPatternDayTrades } = investSlice.actions;

/** Day trades as the app has counted them, since the brokerage's own count comes later. */
export const selectPatternDayTrades = (state: RootState): number => state.invest.patternDayTrades;
