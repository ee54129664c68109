import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { AssetCTA } from '@/components/assetTransfer/AssetCTA';
import { AssetTransferSheet } from '@/components/assetTransfer/AssetTransferSheet';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { AssetGraph } from '@/components/marketData/AssetGraph';
import { KeyInfoSection } from '@/components/marketData/KeyInfoSection';
import { NewsFeed } from '@/components/marketData/NewsFeed';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetInvestInstrumentQuery } from '@/domain/invest/investApi';
import { useGetInvestAccountQuery } from '@/domain/invest/investOrdersApi';
import { AUTO_SELL_ALL_THRESHOLD } from '@/domain/invest/sellThresholds';
import { usePosition } from '@/domain/invest/usePosition';
import { describeDoubt } from '@/domain/transfers/execution/describeDoubt';
import { useLatestDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useInvestOrderManager } from '../InvestOrderManager';
import { useIsDayTrade } from '../order/useIsDayTrade';
import { useSubmitInvestOrder } from '../order/useSubmitInvestOrder';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { CategoriesSection, DisclosuresLink, TransactionHistoryButton } from './assetSections';
import { PositionPerformanceSection } from './PositionPerformanceSection';
import { useAssetHeader } from './useAssetHeader';
import './strings';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'AssetDetails'>;
}

/** The page of one share or fund, where it is followed, bought and sold. */
export function AssetDetailsScreen({ navigation, route }: Props) {
  const { symbol, returnToBuyWithWalletDeviceId: newCardId, accountId } = route.params;
  const { currentData: instrument } = useGetInvestInstrumentQuery(symbol || skipToken);
  const name = instrument?.name ?? symbol;
  const { sellableWorth: worth, isLoading } = usePosition(symbol);
  const [isSell, setIsSell] = useState(false);
  const funding = useFundingAccount({ isSell, accountId: newCardId ?? (accountId || undefined) });
  const { pendingOrder, createPendingOrder } = useInvestOrderManager();
  const submit = useSubmitInvestOrder(navigation);
  const sheet = useSheet();
  const rules = useTradeRules(symbol);
  const [asksBeforeBuy, setAsksBeforeBuy] = useState(false);
  const inDoubt = useLatestDoubt({ to: 'shares' });
  const doubtText = inDoubt && describeDoubt(inDoubt);
  // While an order is made on a page above, nobody is in doubt about it yet.
  const isFocused = useIsFocused();
  useAccessibilityAnnouncement({
    stringToAnnounce: doubtText ?? '',
    shouldAnnounce: isFocused && doubtText !== undefined,
    announcementType: 'polite',
  });
  const scrollHandler = useAssetHeader(navigation, symbol, name);

  const open = (order: { isSell: boolean; recurring?: boolean }) => {
    setIsSell(order.isSell);
    const { recurring = false } = order;
    createPendingOrder({ symbol, side: order.isSell ? 'SELL' : 'BUY', recurring });
    sheet.openSheet();
  };

  /** So little is sold as a whole, without a question. */
  function sell() {
    // Where no pocket is known, a card comes first.
    const [checking] = funding.list.accounts;
    const isLittle = worth > 0 && worth <= AUTO_SELL_ALL_THRESHOLD;
    if (!isLittle || !checking?.isPocketAccount) return open({ isSell: true });
    submit({
      symbol,
      side: 'SELL',
      amount: worth,
      amountType: 'ALL',
      sourceOrDestinationAccount: checking,
    });
  }

  const goOnWithCard = useEffectEvent((id: string) => {
    funding.setAccount({ id });
    open({ isSell: false, recurring: pendingOrder.recurring });
  });
  useEffect(() => {
    if (newCardId) goOnWithCard(newCardId);
  }, [newCardId]);

  return (
    <ScrollLayout
      withoutGutter
      product="Invest"
      scrollHandler={scrollHandler}
      footer={
        <AssetCTA
          mode={worth > 0 ? 'BUY-SELL' : 'BUY'}
          color="productInvest"
          disabled={isLoading || rules.isFrozen}
          isBuyDisabled={rules.canOnlySell}
          isSellDisabled={rules.mustKeep}
          onBuyPress={() => (rules.mustWarn ? setAsksBeforeBuy(true) : open({ isSell: false }))}
          onSellPress={sell}
          symbol={symbol}
        />
      }
      testID="invest-asset-details-screen"
    >
      <Box paddingHorizontal="gutter" marginVertical="m">
        <AssetGraph symbol={symbol} type="EQUITY" />
        {doubtText ? (
          <Text variant="title-xs-regular" color="contentSecondary" marginTop="m">
            {doubtText}
          </Text>
        ) : null}
      </Box>
      {rules.notice ? (
        <Box marginHorizontal="gutter">
          <Bulletin
            header={templateTs1(`${rules.notice}Header`)}
            subheader={templateTs1(`${rules.notice}Text`)}
            icon="GenericWarningTriangle"
            product="Invest"
            marginBottom="l"
            testID="invest-trade-rules-bulletin"
          />
        </Box>
      ) : null}
      <PositionPerformanceSection symbol={symbol} />
      <TransactionHistoryButton
        symbol={symbol}
        soughtSymbol={inDoubt?.trail.type === 'invest-order' ? inDoubt.trail.symbol : undefined}
        navigation={navigation}
      />
      <CategoriesSection symbol={symbol} navigation={navigation} />
      <KeyInfoSection symbol={symbol} type="equities" />
      <NewsFeed symbol={symbol} type="equities" />
      <DisclosuresLink />
      <AssetTransferSheet
        actionSheetRef={sheet.actionSheetRef}
        title={templateTs1(isSell ? 'investSellSheetTitle' : 'investBuySheetTitle', { name })}
        isSell={isSell}
        funding={funding}
        product="Invest"
        symbol={symbol}
        currentPositionValue={worth}
        onTransferPress={(amount) => {
          sheet.closeSheet();
          submit({
            ...pendingOrder,
            amount: amount === 0 ? worth : amount,
            amountType: amount === 0 ? 'ALL' : 'NOTIONAL',
            sourceOrDestinationAccount: funding.account,
          });
        }}
        onOtherAmountPress={() => {
          sheet.closeSheet();
          navigation.navigate('AmountEntry', { isSell, accountId: funding.account?.id });
        }}
        parentScreenName={route.name}
        testID="invest-transfer-sheet"
      />
      <ConfirmDialogModal
        isVisible={asksBeforeBuy}
        header={templateTs1('investDayTradeWarningHeader')}
        primaryBody={templateTs1('investDayTradeWarningText')}
        product="Invest"
        confirmButtonText={templateTs1('investDayTradeWarningButton')}
        onConfirmPress={() => {
          setAsksBeforeBuy(false);
          open({ isSell: false });
        }}
        onCancelPress={() => setAsksBeforeBuy(false)}
        testID="invest-day-trade-warning"
      />
    </ScrollLayout>
  );
}

/** What keeps the customer from trading, and what they must know before they do. */
function useTradeRules(symbol: string) {
  const accountId = useAppSelector(selectInvestEnrollmentId) ?? '';
  const account = useGetInvestAccountQuery(accountId, { skip: !accountId });
  const isFrozen = account.currentData?.status === 'FROZEN';
  const sale = useIsDayTrade(symbol, true);
  const mustKeep = sale.shouldShowWarningAndDisableSell;
  const canOnlySell = sale.isPatternDayTradeRestricted;
  const notices = [
    isFrozen && ('investAssetFrozen' as const),
    canOnlySell && ('investDayTradeRestricted' as const),
    mustKeep && ('investDayTradeSell' as const),
  ];
  return {
    isFrozen,
    mustKeep,
    canOnlySell,
    mustWarn: mustKeep || sale.shouldShowModal,
    notice: notices.find((notice) => notice !== false),
  };
}
