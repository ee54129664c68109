import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Row } from 'vantu-ui/molecules/Row';
import { BankCard } from '@/components/productCards/BankCard';
import { CardAmount } from '@/components/productCards/CardAmount';
import { LoanProgressRing } from '@/components/productCards/LoanProgressRing';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/banking/endpoints/loanPocketTypes';
import { sumPosLoanBalances } from '@/domain/loans/loanBalance';
import { selectPosLoanRepaymentProgressForPockets } from '@/domain/loans/loanProgressSelectors';
import '../strings';
import { useLoans } from '../useLoans';
import { nextLoanPayment } from './nextLoanPayment';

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
