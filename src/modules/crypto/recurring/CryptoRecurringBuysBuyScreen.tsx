import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { AssetTransferSheet } from '@/components/assetTransfer/AssetTransferSheet';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { useFundingAccountName } from '@/domain/transfers/accounts/useFundingAccountName';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import { CryptoGraphTiles } from '../landing/CryptoGraphTiles';
import { useSubmitCryptoOrder } from '../order/useSubmitCryptoOrder';
import type { CryptoNavigation } from '../routes';
import { useCryptoActiveRecurringBuys } from './useCryptoActiveRecurringBuys';
import '@/domain/crypto/strings';
import './strings';

/** Starts a recurring buy without a coin's page: a coin, an amount, and then the review with its days. */
export function CryptoRecurringBuysBuyScreen({ navigation }: { navigation: CryptoNavigation }) {
  const { pendingOrder, createPendingOrder } = useCryptoOrderManager();
  const [symbol, setSymbol] = useState(pendingOrder.symbol);
  const funding = useFundingAccount({ isSell: false });
  const sheet = useSheet();
  const { submit, isSubmitting } = useSubmitCryptoOrder({ navigation, close: sheet.closeSheet });
  return (
    <ScrollLayout product="Crypto" testID="crypto-recurring-buys-buy-screen">
      <CopyHeader
        title={templateTs1('cryptoRecurringBuysBuyTitle')}
        subtitle={templateTs1('cryptoRecurringBuysBuySubtitle')}
        testID="crypto-recurring-buys-buy"
      />
      <CryptoGraphTiles
        onPress={(wanted) => {
          setSymbol(wanted);
          createPendingOrder({ symbol: wanted, isRecurring: true });
          sheet.openSheet();
        }}
      />
      <BuysOfNow />
      <AssetTransferSheet
        actionSheetRef={sheet.actionSheetRef}
        title={templateTs1('cryptoTransactionBuyLabel', { currencyName: getCurrencyName(symbol) })}
        isSell={false}
        funding={funding}
        product="Crypto"
        symbol={symbol}
        onTransferPress={(amount) =>
          submit({ symbol, isSell: false, amount, accountId: funding.account?.id })
        }
        onOtherAmountPress={() => {
          sheet.closeSheet();
          const accountId = funding.account?.id;
          createPendingOrder({ symbol, accountId, isRecurring: true });
          navigation.navigate('CryptoAmountScreen', {
            accountId: accountId ?? '',
            isSell: false,
          });
        }}
        isLoading={isSubmitting}
        parentScreenName="CryptoRecurringBuysBuy"
        testID="crypto-recurring-transfer-sheet"
      />
    </ScrollLayout>
  );
}

/** So that nobody sets up by mistake what they have already. */
function BuysOfNow() {
  const { currentData: recurringBuys = [] } = useCryptoActiveRecurringBuys();
  const getPocketName = useFundingAccountName();
  return recurringBuys.map(
    ({ recurring_order_id, target_currency, purchase_amount, pocket_id }) => (
      <Text
        key={recurring_order_id}
        variant="title-xs-regular"
        color="contentSecondary"
        marginTop="m"
      >
        {templateTs1('cryptoRecurringBuysBuyTaken', {
          name: getCurrencyName(target_currency),
          amount: toCurrencyFormat(purchase_amount),
          pocketName: getPocketName(pocket_id),
        })}
      </Text>
    ),
  );
}
