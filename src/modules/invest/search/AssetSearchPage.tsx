import type { ReactElement, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { Layout } from 'vantu-ui/templates/Layout';
import { useSayFound } from '@/core/search/useSayFound';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AssetSectionList } from './AssetSectionList';
import type { useTypedAssetSearch } from './useAssetSearch';
import './strings';

interface AssetSearchPageProps {
  search: ReturnType<typeof useTypedAssetSearch>;
  onPressAsset: (symbol: string) => void;
  /** Stands above the shares that are found. */
  header?: ReactElement;
  noResultsText?: string;
  /** Fills the page until something is typed. */
  children: ReactNode;
  searchBarEvent: string;
  searchBarTestID: string;
  listTestID: string;
  testID: string;
}

/** Looks for shares and funds while the customer types. */
export function AssetSearchPage(props: AssetSearchPageProps) {
  const { search, onPressAsset, listTestID } = props;
  const isFound = search.isSearching && !search.isLoading;
  useSayFound(isFound ? search.stocks.map(({ symbol }) => symbol) : undefined, search.text);
  return (
    <Layout withoutGutter testID={props.testID}>
      <Box marginHorizontal="gutter" marginBottom="m">
        <SearchBar
          value={search.text}
          onChangeText={search.setText}
          withClearInput
          onClearPress={() => search.setText('')}
          placeholder={templateTs1('investAssetSearchPlaceholder')}
          autoFocusWithDelay
          product="Invest"
          analytics={[props.searchBarEvent]}
          testID={props.searchBarTestID}
        />
      </Box>
      {search.isSearching ? (
        <AssetSectionList
          search={search}
          header={props.header}
          noResultsText={props.noResultsText}
          onPressAsset={({ symbol }) => onPressAsset(symbol)}
          testID={listTestID}
        />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          tabIndex={0}
          testID={listTestID}
        >
          {props.children}
        </ScrollView>
      )}
    </Layout>
  );
}
