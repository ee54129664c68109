import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { AssetTransferSheet } from '@/components/assetTransfer/AssetTransferSheet';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { SelectorPill } from '@/components/keypad/SelectorPill';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { dollarsToPennies, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { MIN_OTHER_AMOUNT } from '@/domain/crypto/cryptoConstants';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import { useSubmitCryptoOrder } from './useSubmitCryptoOrder';
import './strings';
import '@/components/assetTransfer/strings';
import '@/domain/crypto/strings';

interface CryptoAmountEntryScreenProps {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, 'CryptoAmountScreen'>;
}

const TEST_ID = 'crypto-amount';

/** For how many dollars to buy or sell, where none of the usual amounts will do. */
export function CryptoAmountEntryScreen({ navigation, route }: CryptoAmountEntryScreenProps) {
  const { accountId, isSell, holdingAmount = 0, currencyAmount } = route.params;
  const { symbol } = useCryptoOrderManager().pendingOrder;
  const name = getCurrencyName(symbol);
  const keypad = useKeypadAmount();
  const { amount } = keypad;
  const funding = useFundingAccount({ isSell, accountId });
  const { account, list } = funding;
  const sheet = useSheet();
  const [asksForAll, setAsksForAll] = useState(false);
  const { submit, isSubmitting } = useSubmitCryptoOrder({
    navigation,
    close: () => setAsksForAll(false),
    fromRecurringBuysSettings: route.params.fromRecurringBuysSettings,
  });
  const order = { symbol, isSell, accountId: account?.id };

  const isAll = isSell && dollarsToPennies(amount) >= dollarsToPennies(holdingAmount);
  const refusal = amount > 0 ? refusalOf({ amount, isSell, account }) : undefined;
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('assetTransferAmounts')}
      refusal={refusal}
      hint={
        isSell
          ? templateTs1('cryptoAmountSellHint', { amount: toCurrencyFormat(holdingAmount), name })
          : undefined
      }
      pocket={
        account || list.isLoading ? (
          <SourceSelector
            direction={isSell ? 'to' : 'from'}
            account={account}
            onPress={sheet.openSheet}
            testID={`${TEST_ID}-cash-source-selector`}
          />
        ) : (
          <SelectorPill
            text={templateTs1('assetTransferChooseAccount')}
            onPress={sheet.openSheet}
            analyticsName="TransferSourceSelector"
            testID={`${TEST_ID}-cash-source-selector`}
          />
        )
      }
      canContinue={amount > 0 && !refusal && !list.isLoading}
      isBusy={isSubmitting}
      onContinue={() => (isAll ? setAsksForAll(true) : void submit({ ...order, amount }))}
      continueAnalyticsName="CryptoAmountContinue"
      hasFailed={list.hasMissing && !list.isLoading && list.accounts.length === 0}
      onRetry={list.retry}
      product="Crypto"
      testID={TEST_ID}
    >
      <AssetTransferSheet
        actionSheetRef={sheet.actionSheetRef}
        title={name}
        isSell={isSell}
        funding={funding}
        product="Crypto"
        symbol={symbol}
        onlySource
        parentScreenName={route.name}
        testID="crypto-source-sheet"
      />
      <ConfirmDialogModal
        isVisible={asksForAll}
        header={templateTs1('cryptoSellAllHeader', { name })}
        primaryBody={templateTs1('cryptoSellAllText', { amount: toCurrencyFormat(holdingAmount) })}
        product="Crypto"
        confirmButtonText={templateTs1('cryptoSellAllButton')}
        confirmButtonLoading={isSubmitting}
        onConfirmPress={() => void submit({ ...order, amount: 0, quantity: currencyAmount ?? 0 })}
        onCancelPress={() => setAsksForAll(false)}
        cancelButtonDisabled={isSubmitting}
        testID="crypto-sell-all"
      />
    </KeypadScreen>
  );
}

type Typed = { amount: number; isSell: boolean; account?: TransferAccount };

function refusalOf({ amount, isSell, account }: Typed): string | undefined {
  if (amount < MIN_OTHER_AMOUNT) {
    return templateTs1('cryptoAmountTooLow', { amount: toCurrencyFormat(MIN_OTHER_AMOUNT, false) });
  }
  return !isSell && account?.isPocketAccount && amount > account.availableBalance
    ? templateTs1('assetTransferPocketTooLow', { name: getAccountDisplayName(account) })
    : undefined;
}
