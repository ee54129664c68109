import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { CenteredMessage } from './CenteredMessage';
import './strings';

/** Tells customers whose only loans were canceled, and offers the checking account to those who may have it. */
export function LoanAllCanceled() {
  const offerChecking = useCheckingOffer({ trigger: 'CANCELLED_LOAN' });
  const runAlone = useOneAtATime();
  return (
    <ScrollLayout
      testID="loans-all-canceled-screen"
      footer={
        offerChecking ? (
          <Button
            color="productLoans"
            onPress={() => runAlone(offerChecking)}
            analytics={['DDACrossSellAllLoanCanceled']}
            testID="get-started-all-loan-cancelled-dda-cross-sell"
          >
            {templateTs1('loanGetStarted')}
          </Button>
        ) : undefined
      }
    >
      <CenteredMessage
        icon="AccountSupport"
        title={templateTs1('posLoanCancelledHeader')}
        text={templateTs1(
          offerChecking ? 'posLoanCancelledSubHeader' : 'posLoanCancelledNothingOwed',
        )}
        testID="pos-loan-cancelled"
      />
    </ScrollLayout>
  );
}
