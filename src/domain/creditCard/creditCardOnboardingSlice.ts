/*
 * Remembers by which flow a customer applies for the card and where they came in, until
 * customerLeft restores the start state. Importing the module is what adds the slice to the store,
 * through joinSlice; the module declaration tells the root state's type about it.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';

export const CREDIT_CARD_APPLICATION_FLOWS = [
  'PRE_QUALIFICATION',
  /** The customer holds a firm offer. */
  'QUICK_SCREEN',
  'DIRECT_APPLY',
] as const;
export type CreditCardApplicationFlow = (typeof CREDIT_CARD_APPLICATION_FLOWS)[number];

type CreditCardOnboarding = {
  creditCardApplicationFlow?: CreditCardApplicationFlow;
  /** "ecom": from the retail partner's checkout. */
  entryPoint?: 'ecom';
};

/**
 * The object is nested so that reducers can destructure onboarding and still change the draft by
 * assigning to its fields.
 */
const initialState: { onboarding: CreditCardOnboarding } = { onboarding: {} };

export const creditCardOnboardingSlice = createSlice({
  name: 'creditCardOnboarding',
  initialState,
  reducers: {
    // A payload of undefined clears the flow.
    updateCreditCardApplicationFlow(
      { onboarding },
      { payload }: PayloadAction<CreditCardApplicationFlow | undefined>,
    ) {
      onboarding.creditCardApplicationFlow = payload;
    },
    updateEntryPoint({ onboarding }, { payload }: PayloadAction<'ecom'>) {
      onboarding.entryPoint = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { updateCreditCardApplicationFlow, updateEntryPoint } =
  creditCardOnboardingSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof creditCardOnboardingSlice> {}
}

joinSlice(creditCardOnboardingSlice);
