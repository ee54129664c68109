/*
 * Turns one credit builder pocket into the plain values that a row of the account history shows.
 * The period text is made first and then joined with a mark for closed accounts, so the row gets a
 * finished label.
 */
import { toDateFormat } from '@/core/dates/formatDate';
import '@/core/products/productStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/banking/endpoints/creditBuilderTypes';
import './strings';

/** From when to when the account was paid into, as far as it is known. */
const periodOf = (pocket: CreditBuilderPocket) =>
  [
    pocket.credit_builder_loan_terms?.accepted_date,
    pocket.credit_builder_payment_summary_snapshot?.as_of_date,
  ]
    .filter((date) => date !== undefined)
    .map((date) => toDateFormat(date, 'st_month_ln_year'))
    .join('-');

export function toHistoryRow(pocket: CreditBuilderPocket) {
  const { loan_status, customer_facing_loan_id: loanId = '' } =
    pocket.credit_builder_loan_terms ?? {};
  // A missing status, as when the pocket has no loan terms, counts as open.
  const isClosed = loan_status === 'CANCELED' || loan_status === 'COMPLETED';
  // With both dates missing the join gives an empty string, which `??` would let through; `||`
  // replaces it.
  const period = periodOf(pocket) || templateTs1('creditBuilder');
  const closed = isClosed ? templateTs1('creditBuilderCancelledPocketLabel') : undefined;
  return {
    pocketId: pocket.pocket_id,
    loanId,
    isClosed,
    period,
    label: [period, closed].filter(Boolean).join(' '),
    secondaryLabel: templateTs1('paymentHistoryItemId', { id: loanId }),
  };
}
