/** Places of the tabs on the loans screen. */
export const LOAN_TAB_TABS = { activeLoan: 0, completedLoan: 1 } as const;
