import { Button } from 'vantu-ui/molecules/button/Button';
import { DisclaimerText } from 'vantu-ui/molecules/disclaimers';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const TEST_ID = 'pos-loan-checkout-ready-page';

interface Props {
  onContinue: () => void;
  buttonText?: string;
  smallPrint?: string;
}

/** Sends whoever has the loan back to their order. */
export const CheckoutReadyPage = ({ onContinue, buttonText, smallPrint }: Props) => (
  <Confirmation
    icon="GenericCheck"
    product="Loans"
    title={templateTs1('posLoanOnboardingCheckoutReadyHeader')}
    subtitle={templateTs1('posLoanOnboardingCheckoutReadySubheader')}
    backgroundColor="backgroundSecondary"
    footer={
      <>
        {smallPrint ? (
          <DisclaimerText marginBottom="m" testID={`${TEST_ID}-footer-disclaimer`}>
            {smallPrint}
          </DisclaimerText>
        ) : null}
        <Button
          color="productLoans"
          analytics={['ProductLoans']}
          onPress={onContinue}
          testID={`${TEST_ID}-primary-button`}
        >
          {buttonText ?? templateTs1('continue')}
        </Button>
      </>
    }
    testID={TEST_ID}
  />
);
