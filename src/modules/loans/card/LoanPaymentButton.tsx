import { Button } from 'vantu-ui/molecules/button/Button';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import type { LoanHostScreen } from '../routes';
import './strings';

type LoanPaymentButtonProps = {
  loan: LoanPocket;
  hostScreen: LoanHostScreen;
  testID?: string;
};

/** The way to pay one loan back. */
export function LoanPaymentButton(props: LoanPaymentButtonProps) {
  const { loan, hostScreen, testID = 'loan-card-pay-button' } = props;
  return (
    <Button
      size="small"
      color={hostScreen === 'BalanceTab' ? 'gray2' : 'productLoans'}
      onPress={useOpenLoanPayment(loan, hostScreen)}
      accessibilityLabel={templateTs1('loansPayFor', { name: loan.name })}
      analytics={['LoanCardPayButton', { hostScreen }]}
      testID={testID}
    >
      {templateTs1('pay')}
    </Button>
  );
}

export const useOpenLoanPayment = (
  { pocket_id: pocketId }: LoanPocket,
  hostScreen: LoanHostScreen,
) =>
  useOpenRoute('LoanDetail', { screen: 'LoanRepaymentScreen', params: { pocketId, hostScreen } });
