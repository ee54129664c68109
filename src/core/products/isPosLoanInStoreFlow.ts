import { Partner } from './partner';

/** Whether the customer takes out the loan at the till of the retail partner. */
export const isPosLoanInStoreFlow = (partner?: string | null) =>
  partner === Partner.GROVANE_SHOPPER_LOAN_INSTORE;
