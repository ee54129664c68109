import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { QuestionPage } from '@/components/QuestionPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { POS_LOAN_MAX_INCOME } from '@/domain/posLoan/endpoints';
import './strings';

interface Props {
  /** Gets dollars a month. */
  onContinue: (income: number) => unknown;
  onLearnMore: () => void;
}

const TEST_ID = 'pos-loan-prequal-income-check';

/** The lender decides only once it knows what somebody earns. */
export function IncomeCheckPage({ onContinue, onLearnMore }: Props) {
  const [income, setIncome] = useState(0);
  const isTooMuch = income > POS_LOAN_MAX_INCOME;
  return (
    <QuestionPage
      title={templateTs1('posLoanPrequalIncomeTitle')}
      subtitle={templateTs1('posLoanPrequalIncomeSubtitle')}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productLoans"
          disabled={income <= 0 || isTooMuch}
          onPress={() => onContinue(income)}
          analytics={['PosLoanPrequalIncomeCheckContinueButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('continue')}
        </Button>
      }
      testID={TEST_ID}
    >
      <CurrencyAmountInput
        label={templateTs1('posLoanPrequalIncomeLabel')}
        value={income}
        onChangeText={setIncome}
        errorText={
          isTooMuch
            ? templateTs1('posLoanPrequalIncomeMaxErrorText', {
                maxAmt: toCurrencyFormat(POS_LOAN_MAX_INCOME, false),
              })
            : ''
        }
        maxLength={9}
        product="Loans"
        autoFocusWithDelay
        testID={`${TEST_ID}-amount`}
      />
      <Button
        variant="tertiary"
        color="productLoans"
        onPress={onLearnMore}
        analytics={['PosLoanPrequalIncomeCheckLearnMoreButton']}
        testID={`${TEST_ID}-learn-more`}
      >
        {templateTs1('posLoanPrequalIncomeLearnMore')}
      </Button>
    </QuestionPage>
  );
}
