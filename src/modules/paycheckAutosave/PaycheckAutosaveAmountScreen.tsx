import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { SegmentedControl } from 'vantu-ui/molecules/SegmentedControl';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isTooMuch, PRESETS } from '@/domain/banking/pockets/payAutosaveAmounts';
import { AmountsRow } from './AmountsRow';
import './strings';
import { useAutosaveSettings } from './useAutosaveSettings';
import { useConfirmedExit } from './useConfirmedExit';
import { usePaycheckAutosaveNavigation } from './usePaycheckAutosaveNavigation';

const TYPES = ['PERCENTAGE', 'FIXED'] as const;
const FORMATS = {
  PERCENTAGE: { prefix: '', suffix: '%', precision: 0 },
  FIXED: { prefix: '$', suffix: '', precision: 2 },
};

/** Asks how much of each paycheck is put aside. */
export function PaycheckAutosaveAmountScreen() {
  const { navigate } = usePaycheckAutosaveNavigation();
  const { former } = useAutosaveSettings();
  const [{ amount_type: type, amount }, setChoice] = useState(former);
  const choice = { amount_type: type, amount };
  const setAmount = (next: number) => setChoice({ amount_type: type, amount: next });
  const isRefused = isTooMuch(choice);
  const canContinue = amount > 0 && !isRefused;
  const submit = () => {
    if (canContinue) navigate('PaycheckAutosaveReview', choice);
  };
  useConfirmedExit(amount > 0 && (amount !== former.amount || type !== former.amount_type));
  return (
    <QuestionPage
      title={templateTs1('paycheckAutosaveAmountHeader')}
      subtitle={templateTs1('paycheckAutosaveAmountText')}
      footer={
        <>
          <AmountsRow defaultValues={PRESETS[type]} type={type} onPress={setAmount} />
          <Button
            color="productSavings"
            disabled={!canContinue}
            onPress={submit}
            analytics={['PaycheckAutosaveAmountContinue']}
            testID="paycheck-autosave-amount-continue"
          >
            {templateTs1('continue')}
          </Button>
        </>
      }
      testID="paycheck-autosave-amount-screen"
    >
      <Box gap="l">
        <SegmentedControl
          options={[
            templateTs1('paycheckAutosavePercentage'),
            templateTs1('paycheckAutosaveFixed'),
          ]}
          selectedIndex={TYPES.indexOf(type)}
          // Five percent aren't five dollars.
          onOptionChange={(index) =>
            setChoice({ amount_type: TYPES[index] ?? 'PERCENTAGE', amount: 0 })
          }
          analytics={['PaycheckAutosaveAmountType']}
          testID="paycheck-autosave-type"
        />
        <CurrencyAmountInput
          key={type}
          {...FORMATS[type]}
          label={templateTs1('paycheckAutosaveAmountLabel')}
          value={amount}
          onChangeText={setAmount}
          errorText={isRefused ? templateTs1('paycheckAutosaveTooMuch') : undefined}
          autoFocusWithDelay
          onSubmitEditing={submit}
          product="Savings"
          testID="paycheck-autosave-amount"
        />
      </Box>
    </QuestionPage>
  );
}
