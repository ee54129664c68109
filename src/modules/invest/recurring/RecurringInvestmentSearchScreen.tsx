import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { Layout } from 'vantu-ui/templates/Layout';
import { AssetTransferSheet } from '@/components/assetTransfer/AssetTransferSheet';
import { useFundingAccount } from '@/components/assetTransfer/useFundingAccount';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useInvestOrderManager } from '../InvestOrderManager';
import { useSubmitInvestOrder } from '../order/useSubmitInvestOrder';
import type { InvestNavigation } from '../routes';
import { AssetSectionList } from '../search/AssetSectionList';
import { Popular } from '../search/suggestions';
import { useTypedAssetSearch } from '../search/useAssetSearch';
import '../search/strings';
import './strings';

/** Begins a recurring investment: a share, an amount, and then the confirmation with its days. */
export function RecurringInvestmentSearchScreen({ navigation }: { navigation: InvestNavigation }) {
  const search = useTypedAssetSearch();
  const [symbol, setSymbol] = useState('');
  const { createPendingOrder } = useInvestOrderManager();
  const funding = useFundingAccount({ isSell: false });
  const submit = useSubmitInvestOrder(navigation);
  const sheet = useSheet();
  const order = { symbol, side: 'BUY', recurring: true } as const;

  const choose = (wanted: string) => {
    setSymbol(wanted);
    sheet.openSheet();
  };
  return (
    <Layout headerHeight={useHeaderHeight()} withoutGutter testID="invest-recurring-search-screen">
      <Box marginHorizontal="gutter" marginBottom="m">
        <SearchBar
          value={search.text}
          onChangeText={search.setText}
          withClearInput
          onClearPress={() => search.setText('')}
          placeholder={templateTs1('investAssetSearchPlaceholder')}
          autoFocusWithDelay
          product="Invest"
          analytics={['InvestRecurringAssetSearchBar']}
          testID="recurring-asset-search-bar"
        />
      </Box>
      {search.isSearching ? (
        <AssetSectionList
          search={search}
          noResultsText={templateTs1('investRecurringAssetSearchNoResultsBody')}
          onPressAsset={(asset) => choose(asset.symbol)}
          testID="invest-recurring-search-list"
        />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" tabIndex={0}>
          <Popular onPress={choose} />
        </ScrollView>
      )}
      <AssetTransferSheet
        actionSheetRef={sheet.actionSheetRef}
        title={templateTs1('investBuySheetTitle', { name: symbol })}
        isSell={false}
        funding={funding}
        product="Invest"
        symbol={symbol}
        onTransferPress={(amount) => {
          sheet.closeSheet();
          submit(
            { ...order, amount, sourceOrDestinationAccount: funding.account },
            { fromSettings: true },
          );
        }}
        onOtherAmountPress={() => {
          sheet.closeSheet();
          createPendingOrder(order);
          navigation.navigate('AmountEntry', { isSell: false, accountId: funding.account?.id });
        }}
        parentScreenName="RecurringInvestmentSearch"
        testID="invest-recurring-transfer-sheet"
      />
    </Layout>
  );
}
