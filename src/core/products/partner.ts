/** Who brought a customer to onboarding; each value is also what links say. */
export const Partner = {
  GROVANE_RETAIL: 'GROVANE_RETAIL',
  GROVANE_SHOPPER: 'GROVANE_SHOPPER',
  GROVANE_SHOPPER_POS_LOAN: 'GROVANE_SHOPPER_POS_LOAN',
  GROVANE_SHOPPER_POS_LOAN_PREQUAL: 'GROVANE_SHOPPER_POS_LOAN_PREQUAL',
  GROVANE_SHOPPER_LOAN_INSTORE: 'GROVANE_SHOPPER_LOAN_INSTORE',
  GROVANE_ASSOCIATE: 'GROVANE_ASSOCIATE',
  GROVANE_TESSEL: 'GROVANE_TESSEL',
  GROVANE_MONEY_SERVICES: 'GROVANE_MONEY_SERVICES',
  GROVANE_CREDIT_CARD: 'GROVANE_CREDIT_CARD',
  ORRIN: 'ORRIN',
  VANTU: 'VANTU',
} as const;

export type Partner = keyof typeof Partner;

export const isPartner = (value: unknown): value is Partner =>
  Object.values<unknown>(Partner).includes(value);

/** Whether the customer takes out the loan at the till of the retail partner. */
export const isPosLoanInStoreFlow = (partner?: string | null) =>
  partner === Partner.GROVANE_SHOPPER_LOAN_INSTORE;
