import { useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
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
  const { navigate } = useNavigation();
  const { pocket_id: pocketId, name } = loan;
  return (
    <Button
      size="small"
      color={hostScreen === 'BalanceTab' ? 'gray2' : 'productLoans'}
      onPress={() =>
        navigate('LoanDetail', { screen: 'LoanRepaymentScreen', params: { pocketId, hostScreen } })
      }
      accessibilityLabel={templateTs1('loansPayFor', { name })}
      analytics={['LoanCardPayButton', { hostScreen }]}
      testID={testID}
    >
      {templateTs1('pay')}
    </Button>
  );
}
