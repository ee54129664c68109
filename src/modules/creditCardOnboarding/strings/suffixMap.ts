/** What the key of a text ends in when each kind of offer has its own. */
export const suffixMap = {
  CASH_REWARDS_T1: 'CashRewards',
  CASH_REWARDS_T2: 'CashRewards',
  GROVANE_SPEND: 'GrovaneSpend',
  COMBO: 'Combo',
} as const;
