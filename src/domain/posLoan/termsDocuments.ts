import type { PosLoanTerms } from './endpoints';

/** The lender's documents, as an application names them. */
export const PRIVACY_POLICY = 'privacy_policy';
export const USER_TERMS = 'user_terms';
export const ACCOUNT_DISCLOSURE = 'account_disclosure';
export const BILLING_DISPUTES = 'billing_disclosure';
export const LOAN_AUTO_PAY_AGREEMENT = 'payment_authorization_terms';
export const TRUTH_IN_LENDING = 'credit_agreement';

export const getTCLink = (name: string, terms?: PosLoanTerms) => terms?.links?.[name];

/** What somebody agrees to by applying. */
const OF_APPLICANTS = [PRIVACY_POLICY, USER_TERMS, ACCOUNT_DISCLOSURE, BILLING_DISPUTES];

/** Nobody agrees to documents that they can't read. */
export const hasApplicantsTerms = (terms?: PosLoanTerms) =>
  OF_APPLICANTS.every((name) => getTCLink(name, terms) !== undefined);
