import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { CreditCardApplicationFlow } from './endpoints';

/** "ecom": from the retail partner's checkout. */
export type CreditCardEntryPoint = 'organic' | 'ecom';

type CreditCardOnboarding = {
  /** Chosen before there is an application. */
  creditCardApplicationFlow?: CreditCardApplicationFlow;
  entryPoint?: CreditCardEntryPoint;
  activeApplicationId?: string;
  /** What a partner knew of the applicant, to fill in the forms. */
  applicationLeadId?: string;
  /** Whose firm offer it is, and the proof that a link carries for it. */
  quickScreenUserId?: string;
  quickScreenSig?: string;
};

const initialState: { onboarding: CreditCardOnboarding } = { onboarding: {} };

const setField =
  <Field extends keyof CreditCardOnboarding>(field: Field) =>
  (
    { onboarding }: { onboarding: CreditCardOnboarding },
    { payload }: PayloadAction<CreditCardOnboarding[Field]>,
  ) => {
    onboarding[field] = payload;
  };

export const creditCardOnboardingSlice = createSlice({
  name: 'creditCardOnboarding',
  initialState,
  reducers: {
    updateCreditCardApplicationFlow: setField('creditCardApplicationFlow'),
    updateEntryPoint: setField('entryPoint'),
    updateActiveApplicationId: setField('activeApplicationId'),
    updateApplicationLeadId: setField('applicationLeadId'),
    updateQuickScreenUserId: setField('quickScreenUserId'),
    updateQuickScreenSig: setField('quickScreenSig'),
    clearOnboardingState: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const {
  updateCreditCardApplicationFlow,
  updateEntryPoint,
  updateActiveApplicationId,
  updateApplicationLeadId,
  updateQuickScreenUserId,
  updateQuickScreenSig,
  clearOnboardingState: clearCreditCardOnboardingState,
} = creditCardOnboardingSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof creditCardOnboardingSlice> {}
}

joinSlice(creditCardOnboardingSlice);
