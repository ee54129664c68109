import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { AssetAmountScreen } from '@/components/assetTransfer/AssetAmountScreen';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { dollarsToPennies, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { MIN_OTHER_AMOUNT } from '@/domain/crypto/cryptoConstants';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import { useSubmitCryptoOrder } from './useSubmitCryptoOrder';
import './strings';
import '@/domain/crypto/strings';

interface CryptoAmountEntryScreenProps {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, 'CryptoAmountScreen'>;
}

/** For how many dollars to buy or sell coins. */
export function CryptoAmountEntryScreen({ navigation, route }: CryptoAmountEntryScreenProps) {
  const { accountId, isSell, holdingAmount = 0, currencyAmount } = route.params;
  const { symbol } = useCryptoOrderManager().pendingOrder;
  const name = getCurrencyName(symbol);
  const funding = useFundingAccount({ isSell, accountId });
  const [asksForAll, setAsksForAll] = useState(false);
  const { submit, isSubmitting } = useSubmitCryptoOrder({
    navigation,
    close: () => setAsksForAll(false),
  });
  const order = { symbol, isSell, accountId: funding.account?.id };
  const isAll = (amount: number) =>
    isSell && dollarsToPennies(amount) >= dollarsToPennies(holdingAmount);
  return (
    <AssetAmountScreen
      product="Crypto"
      symbol={symbol}
      name={name}
      isSell={isSell}
      holdingAmount={holdingAmount}
      leastAmount={MIN_OTHER_AMOUNT}
      funding={funding}
      isBusy={isSubmitting}
      onContinue={(amount) => (isAll(amount) ? setAsksForAll(true) : submit({ ...order, amount }))}
      continueAnalyticsName="CryptoAmountContinue"
      screenName={route.name}
      testID="crypto-amount"
      sourceSheetTestID="crypto-source-sheet"
    >
      <ConfirmDialogModal
        isVisible={asksForAll}
        header={templateTs1('cryptoSellAllHeader', { name })}
        primaryBody={templateTs1('cryptoSellAllText', { amount: toCurrencyFormat(holdingAmount) })}
        product="Crypto"
        confirmButtonText={templateTs1('cryptoSellAllButton')}
        confirmButtonLoading={isSubmitting}
        onConfirmPress={() => submit({ ...order, amount: 0, quantity: currencyAmount ?? 0 })}
        onCancelPress={() => setAsksForAll(false)}
        cancelButtonDisabled={isSubmitting}
        testID="crypto-sell-all"
      />
    </AssetAmountScreen>
  );
}
