import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { latestDocuments } from '../terms/documents.ts';

/** New tokens carry the product only after a while. */
const READS_UNTIL_ENROLLED = 2;

/** What must be accepted before anybody looks at a credit report. */
export const reportTerms: TermsReference[] = latestDocuments
  .filter(({ name }) => name === 'CREDIT_REPORT_AUTHORIZATION')
  .map(({ name, version }) => ({ name, version }));

export function requireReportTerms(accepted: TermsReference[] = []) {
  const isAccepted = reportTerms.every((required) =>
    accepted.some(({ name, version }) => name === required.name && version === required.version),
  );
  if (!isAccepted) throw typeError(400, 'TERMS_NOT_ACCEPTED');
}

const scoreOf = perCustomer(() => ({ isNew: false }));

/** Whoever came by their score here sees it for the first time. */
export const hasNewScore = (customer: Customer) => scoreOf(customer).isNew;

export function showScore(customer: Customer) {
  if (!customer.enrollments.peek().vantu_credit_insights) scoreOf(customer).isNew = true;
  enroll(customer, 'vantu_credit_insights', { afterReads: READS_UNTIL_ENROLLED });
}
