import type { ComponentProps, ReactNode } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { CardFields } from '@/core/cardData/CardFields';
import { useCardFields } from '@/core/cardData/useCardFields';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props extends Pick<ComponentProps<typeof CardFields>, 'service'> {
  /** Dollars that the card pays as soon as the loan is taken. */
  downPaymentAmount?: number;
  isLoading: boolean;
  onSubmit: () => void;
  /** Stands below the fields. */
  children?: ReactNode;
}

/** Takes the debit card that is to pay a loan. */
export function LoanCardPage(props: Props) {
  const { service, downPaymentAmount = 0, isLoading, onSubmit, children } = props;
  const { fields, isComplete } = useCardFields();
  const dueText =
    downPaymentAmount > 0
      ? templateTs1('posLoanOnboardingAmountDueToday', {
          paymentAmount: toCurrencyFormat(downPaymentAmount),
        })
      : templateTs1('posLoanOnboardingNothingDueToday');
  return (
    <QuestionPage
      title={templateTs1('posLoanOnboardingAddDebitCardHeader')}
      subtitle={templateTs1('posLoanOnboardingAddDebitCardSubHeader', { dueText })}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productLoans"
          disabled={!isComplete}
          loading={isLoading}
          onPress={onSubmit}
          analytics={['PosLoanAddDebitCardButton']}
          testID="pos-loan-add-card-button"
        >
          {templateTs1('posLoanOnboardingAddDebitCardButton')}
        </Button>
      }
      testID="add-card-number-entry"
    >
      <CardFields service={service} {...fields} />
      {children}
    </QuestionPage>
  );
}
