/*
 * Lets the customer enter the dollars for a buy or a sale and completes the pending order with
 * them. The symbol comes from the order manager, the direction and the account from the route. On
 * continuing, amount, amount type and funding account are merged into the order and submitted.
 */
import type { RouteProp } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { AssetAmountScreen } from '@/components/assetTransfer/AssetAmountScreen';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { dollarsToPennies } from '@/core/format/currency';
import { useGetInvestInstrumentQuery } from '@/domain/invest/investApi';
import { LEAST_ORDER } from '@/domain/invest/sellThresholds';
import { usePosition } from '@/domain/invest/usePosition';
import { useInvestOrderManager } from '../InvestOrderManager';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { useSubmitInvestOrder } from './useSubmitInvestOrder';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'AmountEntry'>;
}

/** For how many dollars to buy or sell shares. */
export function AmountEntryScreen({ navigation, route }: Props) {
  const { isSell, returnToBuyWithWalletDeviceId: newCardId, accountId } = route.params;
  const { pendingOrder } = useInvestOrderManager();
  const { symbol } = pendingOrder;
  // Skipped while the order has no symbol; until the name is loaded, the symbol stands in for it.
  const { currentData: instrument } = useGetInvestInstrumentQuery(symbol || skipToken);
  const { sellableWorth: worth } = usePosition(symbol);
  // An account ID brought back under the longer route parameter takes precedence over the one the
  // screen was opened with.
  const funding = useFundingAccount({ isSell, accountId: newCardId ?? accountId });
  const submit = useSubmitInvestOrder(navigation);
  return (
    <AssetAmountScreen
      product="Invest"
      symbol={symbol}
      name={instrument?.name ?? symbol}
      isSell={isSell}
      holdingAmount={worth}
      leastAmount={LEAST_ORDER}
      funding={funding}
      onContinue={(amount) => {
        // Compared in pennies, so fractions of a cent don't decide. With 25.13 held, selling 25.13
        // becomes ALL with the full worth, and selling 10 stays NOTIONAL. A buy never becomes ALL.
        const isAll = isSell && dollarsToPennies(amount) >= dollarsToPennies(worth);
        submit({
          ...pendingOrder,
          amount: isAll ? worth : amount,
          amountType: isAll ? 'ALL' : 'NOTIONAL',
          sourceOrDestinationAccount: funding.account,
        });
      }}
      continueAnalyticsName="InvestAmountContinue"
      screenName={route.name}
      testID="invest-amount"
      sourceSheetTestID="invest-source-sheet"
    />
  );
}
