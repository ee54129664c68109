import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AssetCategoryData } from '@/domain/invest/assetRecords';
import { CategoryCell } from '../assetCells';
import type { InvestNavigation } from '../routes';
import { AssetSearchFooter } from './AssetSearchFooter';
import { AssetSearchPage } from './AssetSearchPage';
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
    <AssetSearchPage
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
      onPressAsset={openAsset}
      searchBarEvent="InvestAssetSearchBar"
      searchBarTestID="asset-search-bar"
      listTestID="asset-search-screen"
      testID="invest-search-screen"
    >
      <Categories categories={categories} isLoading={search.isLoading} onPress={openCategory} />
      <Popular onPress={openAsset} />
      <AssetSearchFooter />
    </AssetSearchPage>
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
