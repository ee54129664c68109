import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/banking/endpoints/loanPocketTypes';
import { progressOf } from '@/domain/loans/loanRules';
import { describeLoan } from './describeLoan';

type LoanPocketCellProps = {
  loan: LoanPocket;
  isLast: boolean;
  onPress?: (pocketId: string) => void;
  onPayPress?: (pocketId: string) => void;
  testID: string;
};

export function LoanPocketCell(props: LoanPocketCellProps) {
  const { loan, isLast, onPress, onPayPress, testID } = props;
  const { status, isLate, amount } = describeLoan(loan);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      borderBottomWidth={isLast ? 0 : 1}
      borderBottomColor="borderSecondary"
    >
      <Box flex={1}>
        <SmallCell
          LeftmostColumn={
            <CircularProgress
              progress={progressOf(loan) / 100}
              color="productLoansPrimary"
              size="sxl"
            >
              <VANTUIcon name="ProductPayLater" size="s" color="productLoansPrimary" />
            </CircularProgress>
          }
          leftColumnPrimaryLabel={loan.name}
          leftColumnSecondaryLabel={isLate ? { text: status, color: 'accentE' } : status}
          rightColumnPrimaryLabel={safeToCurrencyFormat({ value: amount })}
          chevron={onPress !== undefined && !onPayPress}
          onPress={onPress ? () => onPress(loan.pocket_id) : undefined}
          analytics={['LoanPocketCell', { pocketId: loan.pocket_id }]}
          testID={testID}
        />
      </Box>
      {onPayPress ? (
        <Button
          size="small"
          color="productLoans"
          onPress={() => onPayPress(loan.pocket_id)}
          accessibilityLabel={templateTs1('loansPayFor', { name: loan.name })}
          analytics={['LoanPocketCellPay', { pocketId: loan.pocket_id }]}
          testID={`${testID}-pay`}
        >
          {templateTs1('pay')}
        </Button>
      ) : null}
    </Box>
  );
}
