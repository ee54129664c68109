/** Of the credit card service; takes the customer's id. */
export const QUICK_SCREEN_PATH = '/quick-screen/:userId';

/** An offer made without asking the customer to apply; there may be none. */
export type CreditCardQuickScreenDetails = { offer_type: 'CASH_REWARDS' | 'GROVANE_SPEND' } | null;
