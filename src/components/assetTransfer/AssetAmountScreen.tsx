import type { ReactNode } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { AssetTransferSheet } from './AssetTransferSheet';
import { FundingPill } from './FundingPill';
import type { FundingAccount } from './useFundingAccount';
import './strings';

interface AssetAmountScreenProps {
  product: 'Crypto' | 'Invest';
  symbol: string;
  /** What customers call it. */
  name: string;
  isSell: boolean;
  /** What the customer has of it is worth so many dollars. */
  holdingAmount: number;
  /** The least that can be typed, in dollars. */
  leastAmount: number;
  /** Made by `useFundingAccount`. */
  funding: FundingAccount;
  isBusy?: boolean;
  onContinue: (amount: number) => void;
  continueAnalyticsName: string;
  /** For analytics. */
  screenName: string;
  /** Dialogs. */
  children?: ReactNode;
  testID: string;
  sourceSheetTestID: string;
}

/** For how many dollars to buy or sell, where none of the usual amounts will do. */
export function AssetAmountScreen(props: AssetAmountScreenProps) {
  const {
    product,
    name,
    isSell,
    holdingAmount,
    leastAmount,
    funding,
    testID,
    isBusy,
    onContinue,
    continueAnalyticsName,
    symbol,
    screenName,
    sourceSheetTestID,
    children,
  } = props;
  const keypad = useKeypadAmount();
  const { amount } = keypad;
  const { account, list } = funding;
  const sheet = useSheet();
  const refusal = amount > 0 ? refusalOf({ amount, leastAmount, isSell, account }) : undefined;
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('assetTransferAmounts')}
      refusal={refusal}
      payer={isSell ? undefined : account}
      hint={
        isSell
          ? templateTs1('assetAmountSellHint', { amount: toCurrencyFormat(holdingAmount), name })
          : undefined
      }
      pocket={
        <FundingPill
          funding={funding}
          isSell={isSell}
          isDisabled={isBusy}
          onPress={sheet.openSheet}
          testID={`${testID}-cash-source-selector`}
        />
      }
      canContinue={amount > 0 && !refusal && !list.isLoading && !(isSell && !account)}
      isBusy={isBusy}
      onContinue={() => onContinue(amount)}
      continueAnalyticsName={continueAnalyticsName}
      hasFailed={list.hasMissing && !list.isLoading && list.accounts.length === 0}
      product={product}
      testID={testID}
    >
      <AssetTransferSheet
        actionSheetRef={sheet.actionSheetRef}
        title={name}
        isSell={isSell}
        funding={funding}
        product={product}
        symbol={symbol}
        onlySource
        parentScreenName={screenName}
        testID={sourceSheetTestID}
      />
      {children}
    </KeypadScreen>
  );
}

type Typed = { amount: number; leastAmount: number; isSell: boolean; account?: TransferAccount };

function refusalOf({ amount, leastAmount, isSell, account }: Typed): string | undefined {
  if (amount < leastAmount) {
    return templateTs1('assetAmountTooLow', { amount: toCurrencyFormat(leastAmount, false) });
  }
  return !isSell && account?.isPocketAccount && amount > account.availableBalance
    ? templateTs1('assetTransferPocketTooLow', { name: getAccountDisplayName(account) })
    : undefined;
}
