import { type ReactNode, useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { QuestionPage } from '@/components/QuestionPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { INSTORE_LOAN_MAX_AMT, INSTORE_LOAN_MIN_AMT } from '@/domain/posLoan/endpoints';
import './strings';

interface Props {
  /** Dollars. */
  loanAmount: number;
  onLoanAmountChange: (amount: number) => void;
  onPress: () => void;
  buttonText: string;
  /** Small print above the button. */
  disclosure?: ReactNode;
}

const TEST_ID = 'pos-loan-onboarding-loan-amount';

/** Asks at a shop's till how much to borrow. */
export function PosLoanInStoreLoanAmountPresentation(props: Props) {
  const { loanAmount, onLoanAmountChange, onPress, buttonText, disclosure } = props;
  const errorText = useLimitText(loanAmount);
  return (
    <QuestionPage
      title={templateTs1('posLoanInStoreLoanAmountHeader')}
      backgroundColor="backgroundSecondary"
      footer={
        <>
          {disclosure}
          <Button
            color="productLoans"
            disabled={loanAmount < INSTORE_LOAN_MIN_AMT || errorText !== ''}
            onPress={onPress}
            analytics={['PosLoanOnboardingLoanAmountContinueButton']}
            testID={`${TEST_ID}-continue-button`}
          >
            {buttonText}
          </Button>
        </>
      }
      testID={`${TEST_ID}-screen`}
      titleTestID="pos-loan-in-store-loan-amount-title"
    >
      <CurrencyAmountInput
        label={templateTs1('posLoanInStoreAmountInputLabel')}
        value={loanAmount}
        onChangeText={onLoanAmountChange}
        errorText={errorText}
        tooltipText={templateTs1('posLoanInStoreTaxDisclaimer')}
        maxLength={7}
        product="Loans"
        autoFocusWithDelay
        testID="pos-loan-in-store-amount-currency-input"
      />
    </QuestionPage>
  );
}

/** The smallest loan has two digits, so nobody hears of it who is still typing the first ones. */
const DIGITS_TO_CHECK = 3;

function useLimitText(amount: number): string {
  const [isChecked, setIsChecked] = useState(false);
  if (!isChecked && String(amount).length >= DIGITS_TO_CHECK) setIsChecked(true);
  if (isChecked && amount < INSTORE_LOAN_MIN_AMT) {
    const minAmt = toCurrencyFormat(INSTORE_LOAN_MIN_AMT);
    return templateTs1('posLoanInStoreAmountMinErrorText', { minAmt });
  }
  if (amount > INSTORE_LOAN_MAX_AMT) {
    const maxAmt = toCurrencyFormat(INSTORE_LOAN_MAX_AMT);
    return templateTs1('posLoanInStoreAmountMaxErrorText', { maxAmt });
  }
  return '';
}
