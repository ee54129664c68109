/** Places of the tabs on the credit builder screen. */
export const CB_TABS = { creditBuilder: 0, creditScore: 1 } as const;

export const CREDIT_BUILDER_MONTHLY_CONTRIBUTION_DOLLAR_AMOUNT = 1;

/** Credit scores above it need no building. */
export const CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD = 669;

/** How many days a transfer from an outside account takes, as texts to show. */
export const CREDIT_BUILDER_TRANSFER_NOTICE = {
  MINIMUM_AMOUNT_OF_DAYS: '1',
  MAXIMUM_AMOUNT_OF_DAYS: '3',
} as const;
