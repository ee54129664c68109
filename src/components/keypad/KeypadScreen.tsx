import { type ReactNode, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Button, type ButtonProps } from 'vantu-ui/molecules/button/Button';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import SimpleCurrencyInput from 'vantu-ui/molecules/currency/SimpleCurrencyInput';
import Keypad from 'vantu-ui/molecules/keypad/Keypad';
import useKeypadPress from 'vantu-ui/molecules/keypad/useKeypadPress';
import { Layout } from 'vantu-ui/templates/Layout';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { explainEmptyAccount } from '@/domain/transfers/texts/resultTexts';
import { AddMoneyInstead } from './AddMoneyInstead';
import { usePhysicalKeypad } from './usePhysicalKeypad';
import './strings';

interface KeypadScreenProps {
  amount: KeypadAmount;
  amountLabel: string;
  /** On a page without a title. */
  isLabelHeading?: boolean;
  /** Of an amount that isn't in dollars. */
  currencySymbol?: string;
  /** Why the amount can't be moved. */
  refusal?: string;
  /** The account that pays. Whoever has nothing in it is led to adding money. */
  payer?: TransferAccount;
  /** Stands in the refusal's place while there is none. */
  hint?: string;
  /** Above the amount. */
  top?: ReactNode;
  /** Below the amount. */
  pocket: ReactNode;
  canContinue: boolean;
  /** Says more than that it goes on, where the money moves at once. */
  continueText?: string;
  /** The amount is on its way, and can't be changed. */
  isBusy?: boolean;
  onContinue: () => void;
  continueAnalyticsName: string;
  /** For the keys, where operators follow them. */
  keypadAnalyticsName?: string;
  /** Below the button, for who doesn't want to move money now. */
  otherWay?: ReactNode;
  /** The accounts couldn't be loaded. */
  hasFailed: boolean;
  failedTitle?: string;
  /** What is to begin anew beside the reads that have failed. */
  onRetry?: () => unknown;
  product: ProductName;
  /** Sheets and dialogs. */
  children: ReactNode;
  testID: string;
}

/** In a lower window things move closer together, before what is above the keys has to scroll. */
const ROOMY_HEIGHT = 760;
const SMALL_PHONE_HEIGHT = 600;
/** No phone is as low, but a page that was enlarged. */
const LEAST_HEIGHT = 480;

function getRowHeight(windowHeight: number): number | undefined {
  if (windowHeight >= ROOMY_HEIGHT) return undefined;
  if (windowHeight < LEAST_HEIGHT) return 32;
  return windowHeight >= SMALL_PHONE_HEIGHT ? 48 : 44;
}

/** Where a transfer begins with its amount; the rest is chosen in a sheet above it. */
export function KeypadScreen({
  amount,
  testID,
  isBusy,
  refusal,
  payer,
  product,
  canContinue,
  onContinue,
  continueAnalyticsName,
  hasFailed,
  failedTitle,
  onRetry,
  keypadAnalyticsName,
  continueText,
  otherWay,
  top,
  amountLabel,
  isLabelHeading,
  currencySymbol,
  hint,
  pocket,
  children,
}: KeypadScreenProps) {
  const { height } = useThemedWindowDimensions();
  const isTight = height < ROOMY_HEIGHT;
  const typeKey = useKeypadPress(amount);
  const pressKey = (key: string) => {
    if (!isBusy) typeKey(key);
  };
  usePhysicalKeypad(pressKey);
  const emptyAccountText = refusal ? explainEmptyAccount(payer) : undefined;
  const button: Partial<ButtonProps> = {
    color: getProductButtonColor(product),
    disabled: !canContinue,
    loading: isBusy,
    onPress: onContinue,
    analytics: [continueAnalyticsName],
    testID: `${testID}-continue`,
  };
  if (hasFailed) {
    return (
      <Layout testID={`${testID}-screen`}>
        <LoadFailedCard
          title={failedTitle ?? templateTs1('transferLoadFailedTitle')}
          onRetry={onRetry}
          testID={`${testID}-load-failed`}
        />
      </Layout>
    );
  }
  return (
    <ScrollLayout
      bounces={false}
      footerPadding="none"
      keepsFooter
      footer={
        <Box paddingHorizontal="gutter" paddingBottom="gutter">
          <Keypad
            onPress={pressKey}
            rowHeight={getRowHeight(height)}
            hapticFeedback
            analytics={keypadAnalyticsName ? [keypadAnalyticsName] : undefined}
            marginBottom={isTight ? 'xs' : 'gutter'}
            testID={`${testID}-keypad`}
          />
          <AddMoneyInstead payer={emptyAccountText && !canContinue ? payer : undefined}>
            {continueText ? (
              <CarefulButton {...button} news="">
                {continueText}
              </CarefulButton>
            ) : (
              <Button {...button}>{templateTs1('continue')}</Button>
            )}
          </AddMoneyInstead>
          {otherWay}
        </Box>
      }
      testID={`${testID}-screen`}
    >
      {top}
      <Box
        flexGrow={1}
        alignItems="center"
        justifyContent="center"
        gap={isTight ? 'xs' : 'l'}
        paddingVertical="tiny"
      >
        <SimpleCurrencyInput
          label={amountLabel}
          isLabelHeading={isLabelHeading}
          currencySymbol={currencySymbol}
          value={amount.displayedAmount}
          onChange={amount.setAmount}
          footer={hint}
          errorText={emptyAccountText ?? refusal}
          hapticFeedback
          testID={`${testID}-amount`}
        />
        {pocket}
      </Box>
      {children}
    </ScrollLayout>
  );
}

/** An amount as it is typed, and in dollars. */
type KeypadAmount = {
  amount: number;
  setAmount: (amount: number) => void;
  displayedAmount: string;
  setDisplayedAmount: (amount: string) => void;
  clearAmount: () => void;
};

export function useKeypadAmount(): KeypadAmount {
  const [displayedAmount, setDisplayedAmount] = useState('0');
  const [amount, setAmount] = useState(0);
  return {
    amount,
    setAmount,
    displayedAmount,
    setDisplayedAmount,
    clearAmount() {
      setAmount(0);
      setDisplayedAmount('0');
    },
  };
}
