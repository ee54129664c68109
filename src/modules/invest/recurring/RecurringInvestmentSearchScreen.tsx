import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { AssetTransferSheet } from '@/components/assetTransfer/AssetTransferSheet';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetInvestInstrumentQuery } from '@/domain/invest/investApi';
import { useInvestOrderManager } from '../InvestOrderManager';
import { useSubmitInvestOrder } from '../order/useSubmitInvestOrder';
import type { InvestNavigation } from '../routes';
import { AssetSearchPage } from '../search/AssetSearchPage';
import { Popular } from '../search/suggestions';
import { useTypedAssetSearch } from '../search/useAssetSearch';
import '../asset/strings';
import './strings';

/** Begins a recurring investment: a share, an amount, and then the confirmation with its days. */
export function RecurringInvestmentSearchScreen({ navigation }: { navigation: InvestNavigation }) {
  const search = useTypedAssetSearch();
  const [symbol, setSymbol] = useState('');
  const { currentData: instrument } = useGetInvestInstrumentQuery(symbol || skipToken);
  const { pendingOrder, createPendingOrder } = useInvestOrderManager();
  const funding = useFundingAccount({ isSell: false });
  const submit = useSubmitInvestOrder(navigation);
  const sheet = useSheet();

  const choose = (wanted: string) => {
    setSymbol(wanted);
    // A card that is added from the sheet leads to the share's own page, which goes on with it.
    createPendingOrder({ symbol: wanted, side: 'BUY', recurring: true });
    sheet.openSheet();
  };
  return (
    <>
      <AssetSearchPage
        search={search}
        noResultsText={templateTs1('investRecurringAssetSearchNoResultsBody')}
        onPressAsset={choose}
        searchBarEvent="InvestRecurringAssetSearchBar"
        searchBarTestID="recurring-asset-search-bar"
        listTestID="invest-recurring-search-list"
        testID="invest-recurring-search-screen"
      >
        <Popular onPress={choose} />
      </AssetSearchPage>
      <AssetTransferSheet
        actionSheetRef={sheet.actionSheetRef}
        title={templateTs1('investBuySheetTitle', { name: instrument?.name ?? symbol })}
        isSell={false}
        funding={funding}
        product="Invest"
        symbol={symbol}
        onTransferPress={(amount) => {
          sheet.closeSheet();
          submit({ ...pendingOrder, amount, sourceOrDestinationAccount: funding.account });
        }}
        onOtherAmountPress={() => {
          sheet.closeSheet();
          navigation.navigate('AmountEntry', { isSell: false, accountId: funding.account?.id });
        }}
        parentScreenName="RecurringInvestmentSearch"
        testID="invest-recurring-transfer-sheet"
      />
    </>
  );
}
