import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Row } from 'vantu-ui/molecules/Row';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { LoanProgressRing } from '@/components/productCards/LoanProgressRing';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getPosLoanDueDateDescription } from '@/domain/loans/loanDueDates';
import { selectPosLoanRepaymentProgressForPockets } from '@/domain/loans/loanPocketSelectors';
import {
  getHighestPaymentPriorityPosLoanPocket,
  getIsLoanPaused,
  isOverdue,
  receivableOf,
  sumPosLoanBalances,
} from '@/domain/loans/loanRules';
import { useLoans } from './useLoans';
import './strings';

type LoansBalanceProps = { loans: LoanPocket[]; onPress?: () => void };

/** What is still owed on these loans together, and what comes next. */
export function LoansBalance({ loans, onPress }: LoansBalanceProps) {
  const { userId } = useLoans();
  const pocketIds = loans.map(({ pocket_id }) => pocket_id);
  const progress = useAppSelector(selectPosLoanRepaymentProgressForPockets(userId, pocketIds));
  const { label, value, isLate } = nextLoanPayment(loans);
  return (
    <BankCard
      borderColors={LOANS_CARD_GRADIENT}
      eyebrow={templateTs1('loans')}
      title={<CardAmount value={sumPosLoanBalances(loans)} testID="loans-card-balance" />}
      subheader={templateTs1('remainingBalance')}
      rightNode={<LoanProgressRing progress={progress} />}
      onPress={onPress}
      analytics={['HomeLoansProductCard']}
      testID="loans-card"
    >
      <Box marginTop="m">
        <Row
          variant="secondary"
          label={isLate ? undefined : label}
          LeftNode={
            isLate ? (
              <Text variant="title-xs-medium" color="accentE">
                {label}
              </Text>
            ) : null
          }
          value={value}
          testID="loans-card-next-payment"
        />
      </Box>
    </BankCard>
  );
}

type NextPayment = {
  label: string;
  /** How much, or else for which of several loans. */
  value?: string;
  isLate: boolean;
};

/** What the customer has to pay first on these loans. */
export function nextLoanPayment(loans: LoanPocket[]): NextPayment {
  if (loans.length === 0) return { label: templateTs1('posLoanPaidInFull'), isLate: false };
  const running = loans.filter((loan) => !getIsLoanPaused(loan));
  const next = getHighestPaymentPriorityPosLoanPocket(running) ?? dueSoonest(running);
  if (!next) return { label: templateTs1('loansPaymentsPaused'), isLate: false };
  return {
    label: getPosLoanDueDateDescription(next) || templateTs1('loansNothingDue'),
    value: safeToCurrencyFormat({
      value: receivableOf(next)?.due_payment_amount,
      defaultValue: loans.length > 1 ? next.name : undefined,
    }),
    isLate: isOverdue(next),
  };
}

const dueSoonest = (loans: LoanPocket[]) =>
  [...loans].sort((one, other) => nextDueDate(one).localeCompare(nextDueDate(other)))[0];

const nextDueDate = ({ loan_payment_summary }: LoanPocket) =>
  loan_payment_summary?.next_due_date ?? '9999';
