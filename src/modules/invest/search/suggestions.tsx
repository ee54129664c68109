import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { InvestLogoWithFallback } from '@/components/marketData/InvestLogoWithFallback';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type AssetCategoryData,
  marketMoverToPopularAssetData,
  type PopularAssetData,
} from '@/domain/invest/assetRecords';
import type { TopMovers } from '@/domain/invest/endpoints';
import { useGetTopMoversQuery } from '@/domain/invest/investApi';
import './strings';

interface CategoriesProps {
  categories: AssetCategoryData[];
  isLoading: boolean;
  onPress: (category: AssetCategoryData) => void;
}

/** Their places and widths. */
const PLACEHOLDERS = Object.entries([204, 128, 84, 128, 130, 156, 98, 142]);

/** The categories to begin with, in two rows that scroll together. */
export function Categories({ categories, isLoading, onPress }: CategoriesProps) {
  const { spacing } = useDesignTheme();
  if (!isLoading && categories.length === 0) return null;
  return (
    <Box marginBottom="l">
      <SectionTitle
        title={templateTs1('investAssetSearchCategoriesTitle')}
        marginHorizontal="gutter"
        testID="invest-search-categories"
      />
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={{ maxHeight: 104 }}
        contentContainerStyle={{ paddingHorizontal: spacing.m }}
      >
        <Box gap="s" paddingVertical="tiny">
          {isLoading
            ? inTwoRows(PLACEHOLDERS).map((row) => (
                <Box key={row[0]?.[0]} flexDirection="row" gap="xs">
                  {row.map(([place, width]) => (
                    <Skeleton key={place} width={width} height={42} borderRadius={20} />
                  ))}
                </Box>
              ))
            : inTwoRows(categories).map((row) => (
                <Box key={row[0]?.id ?? 'none'} flexDirection="row" gap="xs">
                  {row.map((category) => (
                    <Pill
                      key={category.id}
                      text={category.name}
                      leftNode={
                        <VANTUIcon name={category.icon} size="l" color={category.iconColor} />
                      }
                      onPress={() => onPress(category)}
                      analytics={['InvestSearchSuggestedCategory', { name: category.name }]}
                      testID={`invest-suggested-category-${category.id}`}
                    />
                  ))}
                </Box>
              ))}
        </Box>
      </ScrollView>
    </Box>
  );
}

/** Of an odd number the second row has one more. */
function inTwoRows<Item>(items: readonly Item[]): Item[][] {
  const middle = Math.floor(items.length / 2);
  return [items.slice(0, middle), items.slice(middle)];
}

const SECTIONS: { of: keyof TopMovers; title: string; subtitle: string; testID: string }[] = [
  {
    of: 'most_traded_stocks',
    title: templateTs1('investAssetSearchPopularStocksTitle'),
    subtitle: templateTs1('investAssetSearchPopularStocksSubtitle'),
    testID: 'most-traded-stocks-section',
  },
  {
    of: 'most_traded_etfs',
    title: templateTs1('investAssetSearchPopularEtfsTitle'),
    subtitle: templateTs1('investAssetSearchPopularEtfsSubtitle'),
    testID: 'most-traded-etfs-section',
  },
  {
    of: 'top_movers',
    title: templateTs1('investAssetSearchPopularTopMoversTitle'),
    subtitle: templateTs1('investAssetSearchPopularTopMoversSubtitle'),
    testID: 'top-movers-section',
  },
];

const TILE = { width: 174, height: 148 };

type OpenAsset = { onPress: (symbol: string) => void };

/** What others trade, and what moves. The screen does without it where it can't be had. */
export function Popular({ onPress }: OpenAsset) {
  const { data, isError } = useGetTopMoversQuery();
  if (isError && !data) return null;
  const sections = SECTIONS.filter(({ of }) => !data || data[of].length > 0);
  return sections.map(({ of, title, subtitle, testID }) => (
    <Box key={of} marginBottom="l" testID={testID}>
      <SectionTitle
        title={title}
        subtitle={subtitle}
        marginHorizontal="gutter"
        testID={`${testID}-heading`}
      />
      <Carousel
        data={data?.[of].map(marketMoverToPopularAssetData) ?? []}
        isLoading={!data}
        renderItem={({ item }) => (
          <AssetTile
            asset={item}
            onPress={() => onPress(item.symbol)}
            testID={`${testID}-tile-${item.name}`}
          />
        )}
        itemWidth={TILE.width}
        height={TILE.height}
        gap="s"
        paddingHorizontal="gutter"
        includePagination={false}
        testID={`${testID}-carousel`}
      />
    </Box>
  ));
}

interface AssetTileProps {
  asset: PopularAssetData;
  onPress: () => void;
  testID: string;
}

const AssetTile = ({ asset, onPress, testID }: AssetTileProps) => (
  <PressableContainer
    {...TILE}
    alignItems="center"
    justifyContent="space-between"
    padding="s"
    borderRadius={16}
    borderWidth={1}
    borderColor="borderSecondary"
    backgroundColor="backgroundTertiary"
    onPress={onPress}
    analytics={['InvestSearchSuggestedAsset', { symbol: asset.symbol }]}
    testID={testID}
  >
    <InvestLogoWithFallback logoUrl={asset.imageUrl} testID={`${testID}-logo`} />
    <Text variant="title-s-bold" color="contentPrimary" textAlign="center" numberOfLines={2}>
      {asset.name}
    </Text>
    <PerformanceLabel
      performance={asset.performance}
      iconSize="xxs"
      primaryTextVariant="title-xs-medium"
      marginTop="none"
    />
  </PressableContainer>
);
