import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  /** Dollars. */
  downPaymentAmount?: number;
  onEnterNew: () => void;
  onTryAgain: () => void;
}

const TEST_ID = 'pos-loan-onboarding-debit-declined';

/** The card didn't pay what is due at once. */
export const DebitDeclinedPage = ({ downPaymentAmount = 0, onEnterNew, onTryAgain }: Props) => (
  <Confirmation
    icon="AccountSupport"
    product="Loans"
    title={templateTs1('onboardingDownpaymentDebitDeclinedTitle')}
    subtitle={templateTs1('onboardingDownpaymentDebitDeclinedSubtitle', {
      amount: toCurrencyFormat(downPaymentAmount),
    })}
    footer={
      <>
        <Button
          color="productLoans"
          onPress={onEnterNew}
          analytics={['PosLoanOnboardingDebitDeclinedEnterNewButton']}
          testID={`${TEST_ID}-enter-new-button`}
        >
          {templateTs1('onboardingDownpaymentDebitDeclinedEnterNew')}
        </Button>
        <Button
          variant="tertiary"
          color="productLoans"
          onPress={onTryAgain}
          analytics={['PosLoanOnboardingDebitDeclinedTryAgainButton']}
          testID={`${TEST_ID}-try-again-button`}
        >
          {templateTs1('onboardingDownpaymentDebitDeclinedTryAgain')}
        </Button>
      </>
    }
    testID={`${TEST_ID}-error-screen`}
  />
);
