/** Stands in every address that onboarding sends. */
export const ONBOARDING_COUNTRY_CODE = 'USA';
/** Dollars asked for when a pay-later customer doesn't name an amount. */
export const PREQUAL_DEFAULT_LOAN_AMOUNT = 300;
