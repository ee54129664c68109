import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';

/** What the workplace programme hands over with someone who wants to see their credit score. */
const initialState: { crewlineData?: string } = {};

export const creditScoreOnboardingSlice = createSlice({
  name: 'creditScoreOnboarding',
  initialState,
  reducers: {
    updateCreditScoreOnboardingCREWLINEData(state, { payload }: PayloadAction<string>) {
      state.crewlineData = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { updateCreditScoreOnboardingCREWLINEData } = creditScoreOnboardingSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof creditScoreOnboardingSlice> {}
}

joinSlice(creditScoreOnboardingSlice);
