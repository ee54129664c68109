import { useHeaderHeight } from '@react-navigation/elements';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { Layout } from 'vantu-ui/templates/Layout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AssetCategoryData } from '@/domain/invest/assetRecords';
import { CategoryCell } from '../assetCells';
import type { InvestNavigation } from '../routes';
import { AssetSearchFooter } from './AssetSearchFooter';
import { AssetSectionList } from './AssetSectionList';
import { Categories, Popular } from './suggestions';
import { useTypedAssetSearch } from './useAssetSearch';
import './strings';

/** Finds shares and funds, and gives ideas until something is typed. */
export function AssetSearchScreen({ navigation }: { navigation: InvestNavigation }) {
  const search = useTypedAssetSearch();
  const { categories, stocks } = search;
  const openAsset = (symbol: string) => navigation.navigate('AssetDetails', { symbol });
  const openCategory = (category: AssetCategoryData) =>
    navigation.navigate('AssetCategory', { category });
  return (
    <Layout headerHeight={useHeaderHeight()} withoutGutter testID="invest-search-screen">
      <Box marginHorizontal="gutter" marginBottom="m">
        <SearchBar
          value={search.text}
          onChangeText={search.setText}
          withClearInput
          onClearPress={() => search.setText('')}
          placeholder={templateTs1('investAssetSearchPlaceholder')}
          autoFocusWithDelay
          product="Invest"
          analytics={['InvestAssetSearchBar']}
          testID="asset-search-bar"
        />
      </Box>
      {search.isSearching ? (
        <AssetSectionList
          search={search}
          header={
            categories.length > 0 || stocks.length > 0 ? (
              <>
                <FoundCategories categories={categories} onPress={openCategory} />
                {stocks.length > 0 ? (
                  <SectionTitle
                    title={templateTs1('investAssetSearchAssetsTitle')}
                    testID="invest-search-assets"
                  />
                ) : null}
              </>
            ) : undefined
          }
          onPressAsset={({ symbol }) => openAsset(symbol)}
          testID="asset-search-screen"
        />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          tabIndex={0}
          testID="asset-search-screen"
        >
          <Categories categories={categories} isLoading={search.isLoading} onPress={openCategory} />
          <Popular onPress={openAsset} />
          <AssetSearchFooter />
        </ScrollView>
      )}
    </Layout>
  );
}

interface FoundCategoriesProps {
  categories: AssetCategoryData[];
  onPress: (category: AssetCategoryData) => void;
}

const FoundCategories = ({ categories, onPress }: FoundCategoriesProps) =>
  categories.length > 0 ? (
    <>
      <SectionTitle
        title={templateTs1('investAssetSearchCategoriesTitle')}
        testID="invest-search-categories"
      />
      <Card>
        {categories.map((category, index) => (
          <CategoryCell
            key={category.id}
            category={category}
            onPress={() => onPress(category)}
            analytics={['InvestSearchCategory', { name: category.name }]}
            shouldShowBorderBottom={index < categories.length - 1}
          />
        ))}
      </Card>
    </>
  ) : null;
