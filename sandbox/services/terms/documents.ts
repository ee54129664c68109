import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';

type Document = { name: string; version: number; display_name: string };

/** The latest version of each; the earlier ones are listed with them. */
export const latestDocuments: Document[] = [
  { name: 'ESIGN_DISCLOSURE_AND_CONSENT', version: 3, display_name: 'E-Sign Consent' },
  { name: 'TERMS_OF_SERVICE', version: 2, display_name: 'Terms of Service' },
  { name: 'PRIVACY_NOTICE', version: 2, display_name: 'Privacy Notice' },
  { name: 'DEPOSIT_AGREEMENT', version: 2, display_name: 'Deposit Account Agreement' },
  { name: 'CREDIT_REPORT_AUTHORIZATION', version: 2, display_name: 'Credit Report Authorization' },
  { name: 'ECBSV_CONSENT', version: 1, display_name: 'Social Security Verification Consent' },
  { name: 'LOAN_AUTO_PAY_AGREEMENT_HTML', version: 1, display_name: 'Autopay Agreement' },
  { name: 'CREDIT_BUILDER_LOAN_AGREEMENT', version: 1, display_name: 'Credit Builder Agreement' },
];

const forChecking = [
  'ESIGN_DISCLOSURE_AND_CONSENT',
  'TERMS_OF_SERVICE',
  'PRIVACY_NOTICE',
  'DEPOSIT_AGREEMENT',
  'ECBSV_CONSENT',
];
/** What a customer agrees to by opening a credit builder account. */
export const FOR_CREDIT_BUILDER = ['CREDIT_BUILDER_LOAN_AGREEMENT', 'DEPOSIT_AGREEMENT'];

const forCredit = [...forChecking, 'CREDIT_REPORT_AUTHORIZATION'];

const RENEWED = 'DEPOSIT_AGREEMENT';
const renewalOf = perCustomer((): { isOut?: boolean } => ({}));

/** The bank changes its agreement while the customer applies. */
export const renewTerms = (customer: Customer) => {
  renewalOf(customer).isOut = true;
};

export const latestDocumentsOf = (customer: Customer): Document[] =>
  latestDocuments.map((document) =>
    document.name === RENEWED && renewalOf(customer).isOut
      ? { ...document, version: document.version + 1 }
      : document,
  );

/** What must be accepted before an application for a product is submitted. */
export const requiredFor = (customer: Customer, productType?: string): TermsReference[] => {
  const names = !productType || productType === 'vantu_banking' ? forChecking : forCredit;
  return referencesTo(names, latestDocumentsOf(customer));
};

/** Written as text, other than in the list of documents. */
export const referencesTo = (names: string[], documents = latestDocuments): TermsReference[] =>
  documents
    .filter(({ name }) => names.includes(name))
    .map(({ name, version }) => ({ name, version: String(version) }));
