import { useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { CenteredMessage } from './CenteredMessage';
import './strings';

/** Ends the purchase that a loan was taken for. */
export function LoanPurchaseCompleteScreen() {
  const { navigate } = useNavigation();
  return (
    <ScrollLayout
      testID="loan-purchase-landing-screen"
      footer={
        <Button
          color="productLoans"
          onPress={() =>
            navigate('Landing', { screen: 'HomeTab', params: { screen: 'Balance' } }, { pop: true })
          }
          analytics={['LoanPurchaseCompleteButtonTap']}
          testID="close-primary-button"
        >
          {templateTs1('done')}
        </Button>
      }
    >
      <CenteredMessage
        icon="GenericCheck"
        title={templateTs1('posLoanYourPurchaseComplete')}
        text={isWeb() ? templateTs1('posLoanPurchaseCompleteSubheaderOne') : undefined}
        testID="loan-purchase-complete"
      />
    </ScrollLayout>
  );
}
