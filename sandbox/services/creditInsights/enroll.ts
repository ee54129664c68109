import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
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

const idOf = ({ userId }: Customer) => `credit-insights-${userId}`;

/** Whoever came by their score here sees it for the first time. */
export const hasNewScore = (customer: Customer) =>
  [customer.enrollments.peek().vantu_credit_insights].flat()[0]?.id === idOf(customer);

export function enroll(customer: Customer) {
  const { enrollments } = customer;
  if (enrollments.peek().vantu_credit_insights) return;
  const enrollment = { id: idOf(customer), display_status: 'ON' as const };
  enrollments.change((current) => ({ ...current, vantu_credit_insights: enrollment }), {
    afterReads: READS_UNTIL_ENROLLED,
  });
}
