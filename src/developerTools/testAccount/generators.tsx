import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { useGenerateACHPaycheckMutation, usePinDebitTransactionMutation } from './testDataApi';

const EMPLOYER = 'NORTHWIND PAYDAY';
const STORE = {
  merchant: 'Grovane',
  streetAddress: '702 Orchard Street',
  city: 'Rogers',
  postalCode: '72756',
};

/** Pays into the checking account as an employer does. */
export function GenerateACHPaycheck() {
  const { accountNumber } = useChecking();
  const [pay, { isLoading }] = useGenerateACHPaycheckMutation();
  return (
    <Generator
      title="Generate ACH Paycheck"
      firstAmount={500}
      isLoading={isLoading}
      onGo={(amount) =>
        accountNumber && pay({ psnNumber: accountNumber, amount, institution: EMPLOYER })
      }
      testID="generate-ach"
      inputTestID="generate-ach-paycheck-input"
      event="GenerateAchButton"
    />
  );
}

/** Buys something with the debit card and its PIN. */
export function PinDebitTransaction() {
  const { userId, accountNumber } = useChecking();
  const [buy, { isLoading }] = usePinDebitTransactionMutation();
  return (
    <Generator
      title="Grovane PIN Debit Transaction"
      firstAmount={15}
      isLoading={isLoading}
      onGo={(amount) =>
        accountNumber && buy({ userId, posnAcctNbr: accountNumber, amount, ...STORE })
      }
      testID="generate-pin-debit"
      inputTestID="generate-pin-debit-input"
      event="GeneratePinDebitButton"
    />
  );
}

function useChecking() {
  const userId = useAppSelector(selectUserId);
  const accountNumber = useAppSelector(selectDefaultSpendPocket(userId))?.account_number;
  return { userId, accountNumber };
}

interface GeneratorProps {
  title: string;
  /** Dollars. */
  firstAmount: number;
  isLoading: boolean;
  onGo: (amount: number) => unknown;
  testID: string;
  inputTestID: string;
  event: string;
}

function Generator(props: GeneratorProps) {
  const { title, firstAmount, isLoading, onGo, testID, inputTestID, event } = props;
  const [amount, setAmount] = useState(firstAmount);
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <Box gap="s">
      <Text variant="title-s-bold">{title}</Text>
      <CurrencyAmountInput
        label="Amount"
        value={amount}
        onChangeText={setAmount}
        testID={inputTestID}
      />
      <Button
        variant="secondary"
        onPress={() => onGo(amount)}
        analytics={[event]}
        testID={`${testID}-button`}
      >
        GO
      </Button>
    </Box>
  );
}
