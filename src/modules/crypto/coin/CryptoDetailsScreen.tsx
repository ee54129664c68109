/*
 * Shows one coin's graph, holdings, history and news, and starts orders for it. The footer's
 * buttons create a pending order and open the sheet, which either submits an amount at once or
 * hands over to the page for other amounts. The pending order lives in the stack's shared context,
 * so it outlasts a trip to add a card. When the route then brings a new card's id, the page
 * submits the waiting order or opens the sheet again.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { AssetCTA } from '@/components/assetTransfer/AssetCTA';
import { AssetTransferSheet } from '@/components/assetTransfer/AssetTransferSheet';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { AssetGraph } from '@/components/marketData/AssetGraph';
import { KeyInfoSection } from '@/components/marketData/KeyInfoSection';
import { NewsFeed } from '@/components/marketData/NewsFeed';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import { CryptoTransactionHistoryCell } from '../history/CryptoTransactionHistoryCell';
import { useSubmitCryptoOrder } from '../order/useSubmitCryptoOrder';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import { CryptoPerformanceCard } from './CryptoPerformanceCard';
import { CryptoRecurringAndRoundUpsCard } from './CryptoRecurringAndRoundUpsCard';
import { CryptoZeroHashDisclosure } from './CryptoZeroHashDisclosure';
import { useCryptoAssetDetails } from './useCryptoAssetDetails';
import '@/domain/crypto/strings';

interface CryptoDetailsScreenProps {
  navigation: CryptoNavigation;
  route: RouteProp<CryptoRoutes, 'CryptoDetails'>;
}

/** The page of one coin, where it is bought and sold. */
export function CryptoDetailsScreen({ navigation, route }: CryptoDetailsScreenProps) {
  // The card's id is there only when the customer comes back with a new card; otherwise it is
  // undefined and the effect below does nothing.
  const { symbol, returnToBuyWithWalletDeviceId: newCardId } = route.params;
  // currencyOwned counts coins, holdingAmount is their value. Selling all of 0.5 coins submits
  // amount 0 with quantity 0.5, while selling for 20 submits amount 20 and no quantity.
  const { holdingAmount, currencyOwned, buttonMode, isPortfolioLoading } =
    useCryptoAssetDetails(symbol);
  // Kept apart from the pending order because it drives this page's funding account and the
  // sheet's title.
  const [isSell, setIsSell] = useState(false);
  const funding = useFundingAccount({ isSell });
  const { pendingOrder, createPendingOrder, updatePendingOrder } = useCryptoOrderManager();
  const sheet = useSheet();
  // Needs the sheet created above, to be able to close it. isSubmitting disables the footer and
  // marks the sheet as loading, which guards against a second order.
  const { submit, isSubmitting } = useSubmitCryptoOrder({ navigation, close: sheet.closeSheet });
  // Asked for crypto as a whole, not for this symbol, so the message isn't tied to one coin.
  // Undefined means there is nothing to tell.
  const inDoubt = usePaymentInDoubt({ to: 'crypto' });
  // While an order is made on a page above, nobody is in doubt about it yet.
  const isFocused = useIsFocused();
  // Speaks the same message that is shown under the graph, for those who can't see it appear.
  useAccessibilityAnnouncement({
    stringToAnnounce: inDoubt ?? '',
    shouldAnnounce: isFocused && inDoubt !== undefined,
    announcementType: 'polite',
  });

  // Begins a new pending order for this coin each time. The direction is set in the same go, so
  // the sheet opens with the matching title and accounts.
  const open = (order: { isSell: boolean; isRecurring?: boolean }) => {
    setIsSell(order.isSell);
    createPendingOrder({ symbol, ...order });
    sheet.openSheet();
  };

  // As an effect event it reads the latest pending order without making the effect depend on it.
  // The id is passed on directly because the account set here shows up only in the next render. A
  // pending amount of 50 without an account is submitted with the new card; an amount of 0, or an
  // order that already has an account, opens the sheet for a buy.
  const goOnWithCard = useEffectEvent((id: string) => {
    funding.setAccount({ id });
    const { amount, accountId, isRecurring } = pendingOrder;
    // An order that only waited for something to pay with needs no more questions.
    if (amount > 0 && !accountId) submit({ ...pendingOrder, accountId: id });
    else open({ isSell: false, isRecurring });
  });
  // Runs once for each new id. Were the pending order a dependency too, a change to it could
  // submit the order again.
  useEffect(() => {
    if (newCardId) goOnWithCard(newCardId);
  }, [newCardId]);

  const name = getCurrencyName(symbol);
  return (
    <ScrollLayout
      withoutGutter
      product="Crypto"
      footer={
        <AssetCTA
          mode={buttonMode}
          color="productCrypto"
          disabled={isPortfolioLoading || isSubmitting}
          onBuyPress={() => open({ isSell: false })}
          onSellPress={() => open({ isSell: true })}
          symbol={symbol}
        />
      }
      testID="crypto-details-screen"
    >
      <Box paddingHorizontal="gutter" marginVertical="m">
        <AssetGraph symbol={symbol} type="CRYPTOCURRENCY" />
        {inDoubt ? (
          <Text variant="title-xs-regular" color="contentSecondary" marginTop="m">
            {inDoubt}
          </Text>
        ) : null}
      </Box>
      <CryptoPerformanceCard symbol={symbol} />
      <CryptoRecurringAndRoundUpsCard symbol={symbol} navigation={navigation} />
      <CryptoTransactionHistoryCell
        symbol={symbol}
        isOrderSought={inDoubt !== undefined}
        navigation={navigation}
      />
      <KeyInfoSection
        symbol={symbol}
        type="cryptocurrencies"
        infoPressHandler={() => navigation.navigate('CryptoInfoScreen')}
      />
      <NewsFeed symbol={symbol} type="cryptocurrencies" />
      <CryptoZeroHashDisclosure />
      <AssetTransferSheet
        actionSheetRef={sheet.actionSheetRef}
        title={templateTs1(isSell ? 'cryptoTransactionSellLabel' : 'cryptoTransactionBuyLabel', {
          currencyName: name,
        })}
        isSell={isSell}
        funding={funding}
        product="Crypto"
        symbol={symbol}
        currentPositionValue={holdingAmount}
        onTransferPress={(amount) =>
          submit({
            symbol,
            isSell,
            amount,
            // Of all that there is, nobody knows the dollars until it is sold.
            quantity: isSell && amount === 0 ? currencyOwned : undefined,
            accountId: funding.account?.id,
          })
        }
        onOtherAmountPress={() => {
          sheet.closeSheet();
          const accountId = funding.account?.id;
          // Records the account before leaving. If none is chosen, undefined is passed, which
          // goOnWithCard reads as an order still waiting for something to pay with.
          updatePendingOrder({ accountId });
          navigation.navigate('CryptoAmountScreen', {
            accountId: accountId ?? '',
            isSell,
            holdingAmount,
            currencyAmount: currencyOwned,
          });
        }}
        isLoading={isSubmitting}
        parentScreenName={route.name}
        testID="crypto-transfer-sheet"
      />
    </ScrollLayout>
  );
}
