import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

/** What someone who signs up for a credit score has told. It holds a tax id and so stays in memory. */
type CreditScoreOnboarding = {
  applicationId?: string;
  isCrossSell?: boolean;
  ssn?: string;
  dob?: string;
  /** What the workplace programme hands over with its people. */
  crewlineData?: string;
};

const initialState: CreditScoreOnboarding = {};

const setter =
  <Field extends keyof CreditScoreOnboarding>(field: Field) =>
  (
    state: CreditScoreOnboarding,
    { payload }: PayloadAction<NonNullable<CreditScoreOnboarding[Field]>>,
  ) => {
    state[field] = payload;
  };

export const creditScoreOnboardingSlice = createSlice({
  name: 'creditScoreOnboarding',
  initialState,
  reducers: {
    updateCreditScoreApplicationId: setter('applicationId'),
    updateIsCreditScoreCrossSellApplication: setter('isCrossSell'),
    updateCreditScoreOnboardingUserSSN: setter('ssn'),
    updateCreditScoreOnboardingUserDOB: setter('dob'),
    updateCreditScoreOnboardingCREWLINEData: setter('crewlineData'),
    clearCreditScoreOnboardingApplication: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
    // However an onboarding ends, nobody needs the tax id any more.
    builder.addCase(clearOnboardingState, () => initialState);
  },
});

export const {
  updateCreditScoreApplicationId,
  updateIsCreditScoreCrossSellApplication,
  updateCreditScoreOnboardingUserSSN,
  updateCreditScoreOnboardingUserDOB,
  updateCreditScoreOnboardingCREWLINEData,
  clearCreditScoreOnboardingApplication,
} = creditScoreOnboardingSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof creditScoreOnboardingSlice> {}
}

joinSlice(creditScoreOnboardingSlice);

const select =
  <Field extends keyof CreditScoreOnboarding>(field: Field) =>
  (state: RootState) =>
    state.creditScoreOnboarding[field];

export const selectCreditScoreOnboardingApplicationId = select('applicationId');
export const selectIsCreditScoreCrossSellFlow = select('isCrossSell');
export const selectCreditScoreOnboardingSSN = select('ssn');
export const selectCreditScoreOnboardingDOB = select('dob');
export const selectCreditScoreOnboardingCrewlineData = select('crewlineData');
export const selectIsCrewlineCreditScoreOnboarding = (state: RootState) =>
  Boolean(selectCreditScoreOnboardingCrewlineData(state));
