import { useHeaderHeight } from '@react-navigation/elements';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Layout } from 'vantu-ui/templates/Layout';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import { CenteredMessage } from './CenteredMessage';
import './strings';

/** Tells customers whose only loans were canceled, and offers them the checking account. */
export function LoanAllCanceled() {
  const headerHeight = useHeaderHeight();
  const offerChecking = useCrossSellEntryPoint();
  const runAlone = useOneAtATime();
  return (
    <Layout
      headerHeight={headerHeight}
      testID="loans-all-canceled-screen"
      footer={
        <Button
          color="productLoans"
          onPress={() => runAlone(() => offerChecking({ trigger: 'CANCELLED_LOAN' }))}
          analytics={['DDACrossSellAllLoanCanceled']}
          testID="get-started-all-loan-cancelled-dda-cross-sell"
        >
          {templateTs1('loanGetStarted')}
        </Button>
      }
    >
      <CenteredMessage
        icon="AccountSupport"
        title={templateTs1('posLoanCancelledHeader')}
        text={templateTs1('posLoanCancelledSubHeader')}
        testID="pos-loan-cancelled"
      />
    </Layout>
  );
}
