import { Card } from 'vantu-ui/molecules/cards/Card';
import { type RowData, RowList } from 'vantu-ui/molecules/Row';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { isPaidInFull } from '@/domain/loans/loanRules';
import './strings';

/** What was agreed on, as far as it is known. */
export function LoanTerms({ loan }: { loan: LoanPocket }) {
  const terms = loan.pos_loan_terms;
  const isSettled = terms?.is_fully_settled === true;
  const total = isSettled ? terms.total_disbursement_amount : terms?.credit_limit;
  const dueDates = loan.loan_payment_summary?.payments_due_text;
  const rows: [key: string, value: string | undefined, testID: string][] = [
    [
      'posLoanDetailsPurchaseTotal',
      total ? safeToCurrencyFormat({ value: total }) : undefined,
      'purchase-total',
    ],
    [
      'posLoanDetailsDueDates',
      isSettled && !isPaidInFull(loan) ? dueDates : undefined,
      'payments-due',
    ],
    ['posLoanDetailsAPR', terms?.apr === undefined ? undefined : `${terms.apr}%`, 'apr'],
    ['posLoanDetailsDuration', terms?.duration_text, 'duration'],
    ['posLoanDetailsLoanID', terms?.customer_facing_loan_id, 'loan-id'],
  ];
  const data = rows.flatMap(([key, value, testID]): RowData[] =>
    value ? [{ label: templateTs1(key), value, testID: `pos-loan-terms-${testID}` }] : [],
  );
  if (data.length === 0) return null;
  return (
    <>
      <SectionTitle size="small" title={templateTs1('loanTerms')} testID="loan-term-header" />
      <Card variant="flat" paddingVertical="s" testID="loan-terms-card">
        <RowList data={data} variant="secondary" testID="loan-terms-list" />
      </Card>
    </>
  );
}
