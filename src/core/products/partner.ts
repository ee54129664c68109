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
/** Whether the customer asks how much they could borrow there. */
export const isPosLoanPrequalFlow = (partner?: string | null) =>
  partner === Partner.GROVANE_SHOPPER_POS_LOAN_PREQUAL;
/** Whether the customer comes for a pay-later loan at the retail partner's. */
export const isPosLoanFlow = (partner?: string | null) =>
  partner === Partner.GROVANE_SHOPPER_POS_LOAN ||
  isPosLoanPrequalFlow(partner) ||
  isPosLoanInStoreFlow(partner);

/** By which door such a customer comes to the newer flow; links say it beside the partner. */
export const PosLoanChannel = {
  ECOMM: 'GROVANE_ECOMM',
  IN_STORE: 'GROVANE_INSTORE',
  PREQUAL: 'GROVANE_PREQUAL',
} as const;

export const isPosLoanFlowV2 = (partnerChannel?: string | null) =>
  Object.values<unknown>(PosLoanChannel).includes(partnerChannel);
export const isPosLoanEcommFlowV2 = (partnerChannel?: string | null) =>
  partnerChannel === PosLoanChannel.ECOMM;
export const isPosLoanInStoreFlowV2 = (partnerChannel?: string | null) =>
  partnerChannel === PosLoanChannel.IN_STORE;
export const isPosLoanPrequalFlowV2 = (partnerChannel?: string | null) =>
  partnerChannel === PosLoanChannel.PREQUAL;

/** What analytics and the partner call the kind of loan. */
export function getLoanTypeV2(partnerChannel?: string | null) {
  if (isPosLoanInStoreFlowV2(partnerChannel)) return 'instore';
  return isPosLoanPrequalFlowV2(partnerChannel) ? 'prequal' : 'ecomm';
}
