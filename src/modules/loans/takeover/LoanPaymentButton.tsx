/*
 * Offers to pay the late loan from the page that explains the consequences, by opening the
 * repayment with that page as its origin.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOpenLoanRepayment } from './useOpenLoanRepayment';
import './strings';

export function LoanPaymentButton({ pocketId }: { pocketId: string }) {
  const openRepayment = useOpenLoanRepayment(pocketId, 'DelinquentLoanLearnMore');
  // Without a way to open the repayment, the button is left out instead of being shown with no
  // effect.
  if (!openRepayment) return null;
  return (
    <Button
      variant="primary"
      color="productLoans"
      onPress={openRepayment}
      analytics={['DelinquentLoanLearnMorePayButton']}
      testID="delinquent-loan-learn-more-pay-button"
    >
      {templateTs1('payNow')}
    </Button>
  );
}
