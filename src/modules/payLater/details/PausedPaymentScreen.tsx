import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const TEST_ID = 'paused-payment-screen';

/** Stands for a loan whose payments the lender has paused, and says who knows more. */
export const PausedPaymentScreen = () => (
  <ScrollLayout
    headerHeight={HEADER_HEIGHT}
    product="Loans"
    footer={
      <Button
        color="productLoans"
        accessibilityRole="link"
        onPress={() => openUrlInBrowser(config.VOSTREL_PAUSED_LOAN_URL)}
        analytics={['PausedPaymentGoToVostrel']}
        testID={`${TEST_ID}-go-to-vostrel`}
      >
        {templateTs1('pausedPaymenGoToVostrelLink')}
      </Button>
    }
    testID={TEST_ID}
  >
    <CopyHeader
      title={templateTs1('pausedPaymentTitle')}
      subtitle={templateTs1('pausedPaymentSubtitle')}
      testID={TEST_ID}
    />
  </ScrollLayout>
);
