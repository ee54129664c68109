import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPaymentSummary, LoanPocket, ReceivableSummary } from '@/domain/loans/endpoints';
import { LoanPocketCell } from './LoanPocketCell';
import './strings';

type SummaryDate = keyof Pick<LoanPaymentSummary, 'next_due_date' | 'paid_in_full_date'>;
type ReceivableDate = keyof Pick<
  ReceivableSummary,
  'due_payment_date' | 'overdue_payment_date' | 'oldest_overdue_payment_date'
>;
type LoanDate = SummaryDate | ReceivableDate;

interface LoanPocketListProps {
  loans: LoanPocket[];
  title?: string;
  sortLoansBy?: LoanDate;
  /** 0 shows all. */
  displayMax?: number;
  onShowAll?: () => void;
  skipPocketIds?: string[];
  onCellPress?: (pocketId: string) => void;
  /** Puts a button beside each loan. */
  onPayPress?: (pocketId: string) => void;
}

export function LoanPocketList(props: LoanPocketListProps) {
  const {
    loans,
    title,
    sortLoansBy,
    displayMax = 0,
    onShowAll,
    skipPocketIds = [],
    onCellPress,
    onPayPress,
  } = props;
  const sorted = sortLoansBy ? sortLoans(loans, sortLoansBy) : loans;
  const first = displayMax > 0 ? sorted.slice(0, displayMax) : sorted;
  const shown = first.filter(({ pocket_id }) => !skipPocketIds.includes(pocket_id));
  if (shown.length === 0) return null;
  const name = title?.toLowerCase().replace(' ', '-');
  return (
    <>
      {title ? (
        <SectionTitle
          title={title}
          link={
            onShowAll && loans.length > shown.length ? templateTs1('posLoanShowAll') : undefined
          }
          onPress={onShowAll}
          product="Loans"
          testID={`loan-pocket-list-${name}`}
        />
      ) : null}
      <Card variant="flat" testID={`loan-pockets-list-card-${name}`}>
        {shown.map((loan, index) => (
          <LoanPocketCell
            key={loan.pocket_id}
            loan={loan}
            isLast={index === shown.length - 1}
            onPress={onCellPress}
            onPayPress={onPayPress}
            testID={`loan-pocket-list-cell-${loan.pocket_id}`}
          />
        ))}
      </Card>
    </>
  );
}

/** The oldest first, and those without the date after all others. */
export const sortLoans = (loans: LoanPocket[], key: LoanDate): LoanPocket[] =>
  [...loans].sort((one, other) => {
    const [first, second] = [dateOf(one, key), dateOf(other, key)];
    if (first && second) return first.localeCompare(second);
    return Number(second !== undefined) - Number(first !== undefined);
  });

function dateOf({ loan_payment_summary: summary }: LoanPocket, key: LoanDate) {
  return isSummaryDate(key) ? summary?.[key] : summary?.receivable_summary?.[key];
}

const isSummaryDate = (key: LoanDate): key is SummaryDate =>
  key === 'next_due_date' || key === 'paid_in_full_date';
