/** Percent of a purchase that comes back, as points worth a cent each. */
export const CASH_BACK = { anywhere: 1.5, grovane: 3, grovanePlus: 5 };

/** Dollars, and what a new account has to spend in its first days to get them. */
export const WELCOME_BONUS = {
  CASH_REWARDS: { cash_back: 75, min_spend: 500, number_of_days: 90 },
  GROVANE_SPEND: { cash_back: 50, min_spend: 0, number_of_days: 90 },
};
