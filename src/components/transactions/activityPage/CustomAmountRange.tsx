import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Dollars, of which 0 is no limit. */
export type AmountRange = { min: number; max: number };

interface CustomAmountRangeProps {
  /** What was searched before. */
  initialRange?: AmountRange;
  product?: ProductName;
  onSubmit: (min: number, max: number) => void;
}

/** Asks for the least and the most that a transaction came to. */
export function CustomAmountRange(props: CustomAmountRangeProps) {
  const { initialRange, product = 'Brand', onSubmit } = props;
  const [min, setMin] = useState(initialRange?.min ?? 0);
  const [max, setMax] = useState(initialRange?.max ?? 0);
  const isReversed = max > 0 && max < min;
  return (
    <Box paddingHorizontal="gutter" paddingBottom="l" gap="s">
      <CurrencyAmountInput
        label={templateTs1('customAmountLowest')}
        value={min}
        onChangeText={setMin}
        testID="custom-amount-lowest"
      />
      <CurrencyAmountInput
        label={templateTs1('customAmountHighest')}
        value={max}
        onChangeText={setMax}
        tooltipText={templateTs1('customAmountNoLimit')}
        errorText={isReversed ? templateTs1('customAmountReversed') : ''}
        testID="custom-amount-highest"
      />
      <Button
        color={`product${product}`}
        disabled={isReversed}
        onPress={() => onSubmit(min, max)}
        analytics={['TransactionSearchCustomAmountApply']}
        testID="custom-amount-apply"
      >
        {templateTs1('customRangeApply')}
      </Button>
    </Box>
  );
}
