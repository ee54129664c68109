import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { GallerySample } from './GallerySample';

export function GalleryAmountFields() {
  const [loan, setLoan] = useState(0);
  const [balance, setBalance] = useState(1234.5);
  const [share, setShare] = useState(50);
  return (
    <>
      <GallerySample label="Loan amount, at most $999">
        <CurrencyAmountInput
          label="How much do you need?"
          product="Loans"
          value={loan}
          onChangeText={setLoan}
          maxLength={7}
          errorText={loan > 999 ? 'You can borrow up to $999.' : ''}
          tooltipText="Without sales tax"
          showClearButton
          onClearPress={() => setLoan(0)}
          testID="loan"
        />
      </GallerySample>
      <GallerySample label="Large">
        <CurrencyAmountInput
          label="Amount"
          variant="large"
          value={balance}
          onChangeText={setBalance}
          testID="balance"
        />
      </GallerySample>
      <GallerySample label="Share in percent, at most 100">
        <CurrencyAmountInput
          label="Ada Lovelace"
          contentAlign="right"
          prefix=""
          suffix="%"
          precision={0}
          maxLength={3}
          dangerouslyHideTooltip
          value={share}
          onChangeText={(value) => setShare(Math.min(value, 100))}
          testID="share"
        />
      </GallerySample>
      <GallerySample label="Not editable">
        <CurrencyAmountInput label="Paid" value={20} editable={false} testID="paid" />
      </GallerySample>
      <Text testID="values">{JSON.stringify({ loan, balance, share })}</Text>
    </>
  );
}
