/*
 * Keeps one amount in state and hands it to the caller from the button or from the keyboard's
 * submit key. Both ways run through the same check, so nothing is sent at zero or while busy. The
 * caller owns the request and reports its progress through isBusy, which also locks the field.
 */
import { type ReactNode, useState } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface GoalAmountPageProps {
  title: string;
  subtitle?: string;
  /** In dollars, in the field at first. */
  goalAmount?: number;
  buttonText?: string;
  buttonAnalytics: AnalyticsPair;
  isBusy?: boolean;
  onSubmit: (goalAmount: number) => void;
  /** Below the amount. */
  children?: ReactNode;
  testID: string;
}

/** Asks how much a goal shall hold in the end. */
export function GoalAmountPage({
  goalAmount = 0,
  isBusy = false,
  children,
  testID,
  onSubmit,
  title,
  subtitle,
  buttonAnalytics,
  buttonText,
}: GoalAmountPageProps) {
  // The prop only seeds the field: a goalAmount that changes later doesn't replace what is there.
  const [amount, setAmount] = useState(goalAmount);
  // The keyboard can submit even when the button is disabled, so the check has to stand here too.
  // An amount of 25 passes when idle and not while busy; 0 never does.
  const canSubmit = amount > 0 && !isBusy;
  const submit = () => {
    if (canSubmit) onSubmit(amount);
  };
  return (
    <QuestionPage
      title={title}
      subtitle={subtitle}
      footer={
        <Button
          color="productSavings"
          disabled={amount <= 0}
          loading={isBusy}
          onPress={submit}
          analytics={buttonAnalytics}
          testID={`${testID}-continue`}
        >
          {buttonText ?? templateTs1('continue')}
        </Button>
      }
      testID={`${testID}-screen`}
    >
      <CurrencyAmountInput
        label={templateTs1('savePocketGoalAmountLabel')}
        value={amount}
        onChangeText={setAmount}
        editable={!isBusy}
        autoFocusWithDelay
        onSubmitEditing={submit}
        product="Savings"
        testID={`${testID}-input`}
      />
      {children}
    </QuestionPage>
  );
}
