import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { Layout } from 'vantu-ui/templates/Layout';
import { SortableTitle } from '@/components/marketData/SortableTitle';
import { FilterRow } from '@/components/transactions/activityPage/FilterRow';
import { useSayFound } from '@/core/search/useSayFound';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { AssetSectionList } from './AssetSectionList';
import { useAssetSearch } from './useAssetSearch';
import './strings';

interface AssetCategoryScreenProps {
  navigation: InvestNavigation;
  route: { params: InvestRoutes['AssetCategory'] };
}

const SORT_OPTIONS = [
  { key: 'volume', name: templateTs1('investAssetSearchSortByMostTraded') },
  { key: 'name', name: templateTs1('investAssetSearchSortByName') },
];

/** The shares of one category, whose name stands in the header. */
export function AssetCategoryScreen({ navigation, route }: AssetCategoryScreenProps) {
  const { name } = route.params.category;
  const [subcategory, setSubcategory] = useState<string>();
  const [sortBy, setSortBy] = useState<'name' | 'volume'>('volume');
  const search = useAssetSearch({ investCategory: name, investSubCategory: subcategory, sortBy });
  const category = search.categories.find((other) => other.name === name);
  const { stocks, isError, totalResults } = search;
  const found = stocks.map(({ symbol }) => symbol);
  useSayFound(search.isLoading ? undefined : found, `${subcategory} ${sortBy}`);
  return (
    <Layout withoutGutter testID="asset-category-screen">
      <CategoryTags
        categories={category?.subcategories}
        selected={subcategory}
        setSelectedCategory={setSubcategory}
      />
      <AssetSectionList
        search={isError ? { ...search, stocks: [] } : search}
        header={
          stocks.length > 0 && !isError ? (
            <SortableTitle
              title={
                totalResults
                  ? templateTs1('investCategoryAssetCount', { totalResults: String(totalResults) })
                  : ''
              }
              link={SORT_OPTIONS.find(({ key }) => key === sortBy)?.name}
              analytics={['InvestAssetSearchSort']}
              options={SORT_OPTIONS}
              selectedOption={sortBy}
              onSelectOption={(key) => setSortBy(key === 'name' ? key : 'volume')}
              sheet={{
                title: templateTs1('investAssetSearchSortByTitle'),
                analytics: ['InvestAssetSearchSortOptions'],
                testID: 'invest-asset-search-sort-sheet',
              }}
              testID="invest-asset-search-sort"
            />
          ) : undefined
        }
        onPressAsset={({ symbol }) => navigation.navigate('AssetDetails', { symbol })}
        testID="asset-category-list"
      />
    </Layout>
  );
}

interface CategoryTagsProps {
  categories?: string[];
  selected?: string;
  setSelectedCategory: (name?: string) => void;
}

/** More wouldn't be looked through. */
const TAGS = 5;

/** Narrows a category down; pressed again, a tag lets go. */
const CategoryTags = ({ categories = [], selected, setSelectedCategory }: CategoryTagsProps) =>
  categories.length > 0 ? (
    <Box marginVertical="xs">
      <FilterRow testID="asset-subcategory-list">
        {categories.slice(0, TAGS).map((name, index) => (
          <Pill
            key={name}
            text={name}
            isActive={name === selected}
            onPress={() => setSelectedCategory(name === selected ? undefined : name)}
            analytics={['InvestCategoryTag', { name }]}
            testID={`asset-subcategory-pill-${index}`}
          />
        ))}
      </FilterRow>
    </Box>
  ) : null;
