export const CREWLINE_BASE_URL = 'crewline';

/** Below `CREWLINE_BASE_URL`. */
export const CREWLINE_PATHS = { ADVANCE_ELIGIBILITY: '/customer/advance-eligibility' } as const;

export type AdvancingEligibilityStatus =
  | 'UNDEFINED'
  | 'ELIGIBLE'
  | 'UNQUALIFIED'
  | 'UNVERIFIED'
  | 'UNAVAILABLE_NO_ADVANCES_REMAINING'
  | 'UNAVAILABLE_NETPAY_LESS_THAN_MINIMUM'
  | 'UNAVAILABLE_INSUFFICIENT_ADVANCE_AMOUNT';

/** How much of the pay earned so far the customer may have now. */
export type CrewlineAdvanceEligibility = {
  advancingEligibilityStatus: AdvancingEligibilityStatus;
  /** Cents. */
  advanceMaximum: number;
  advancesRemaining: number;
  unlimitedAdvances: boolean;
};
