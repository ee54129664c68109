import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { LoanRow } from '@/components/productCards/LoanRow';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import {
  amountDueOf,
  getIsLoanPaused,
  getPosLoanBalanceWithAccruedInterest,
  isInDispute,
  isOverdue,
  isPaidInFull,
  progressOf,
} from '@/domain/loans/loanRules';
import { LoanStatus } from '@/domain/loans/loanStatus';
import { describeDueDate, getLoanLabel, summarizeLoans } from './card/loanState';
import './strings';

type LoanPocketCellProps = {
  loan: LoanPocket;
  isLast: boolean;
  onPress?: (pocketId: string) => void;
  onPayPress?: (pocketId: string) => void;
  testID: string;
};

export function LoanPocketCell(props: LoanPocketCellProps) {
  const { loan, isLast, onPress, testID } = props;
  // As on the loan's own page, nobody is asked to pay before the store has taken the money.
  const isPayable = !isPaidInFull(loan) && loan.pos_loan_terms?.is_fully_settled !== false;
  const onPayPress = isPayable ? props.onPayPress : undefined;
  const { status, isLate, note } = describeLoan(loan);
  const { pocket_id: pocketId, name } = loan;
  return (
    <LoanRow
      name={name}
      status={isLate ? { text: status, color: 'accentE' } : status}
      note={note}
      Ring={
        <CircularProgress progress={progressOf(loan) / 100} color="productLoansPrimary" size="sxl">
          <VANTUIcon name="ProductPayLater" size="s" color="productLoansPrimary" />
        </CircularProgress>
      }
      isLast={isLast}
      onPress={onPress && (() => onPress(pocketId))}
      onPayPress={onPayPress && (() => onPayPress(pocketId))}
      analytics={['LoanPocketCell', { pocketId }]}
      testID={testID}
    />
  );
}

type LoanDescription = { status: string; isLate?: boolean; note?: string };

/** What a list says of a loan: what is due, when, and what is left; or when it was paid and what it was. */
export function describeLoan(loan: LoanPocket): LoanDescription {
  const { pos_loan_terms: terms, loan_payment_summary: summary } = loan;
  if (isPaidInFull(loan)) {
    const note = dollars(terms?.total_disbursement_amount);
    if (isInDispute(loan)) return { status: templateTs1('loansInDispute'), note };
    const date = summary?.paid_in_full_date;
    const status = date
      ? templateTs1('loansPaidOffOn', { date: day(date) })
      : templateTs1('posLoanPaidInFull');
    return { status, note };
  }
  const left = getPosLoanBalanceWithAccruedInterest(loan);
  const note = templateTs1('loansLeftToPay', { amount: dollars(left) });
  if (getIsLoanPaused(loan)) {
    const date = terms?.paused_until_date ?? '';
    return { status: templateTs1('loansPausedUntil', { date: day(date) }), note };
  }
  if (!terms?.is_fully_settled) {
    return { status: templateTs1('posLoanYourLoanIsProcessing'), note: dollars(left) };
  }
  const state = summarizeLoans([loan]);
  if (state?.status === LoanStatus.Autopay) return { status: getLoanLabel(state), note };
  const due = amountDueOf(loan);
  const date = describeDueDate(loan);
  return {
    status:
      due > 0
        ? templateTs1('loansPartDue', { amount: dollars(due), date })
        : date || templateTs1('loansNothingDue'),
    isLate: isOverdue(loan),
    note: due === left ? undefined : note,
  };
}

const dollars = (value?: number) => safeToCurrencyFormat({ value });
const day = (date: string) => toDateFormatInLocalTimezone(date, 'st_month_sn_day_ln_year');
