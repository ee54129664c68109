import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { isWeb } from 'vantu-ui/utils/platform';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MarketNewsItem, MarketType } from '@/domain/marketData/endpoints';
import { useGetMarketDataAllPricesQuery } from '@/domain/marketData/marketDataApi';
import { transactionCellDate } from '@/domain/transactions/transactionFormats';
import { ImageIcon } from './ImageIcon';
import './strings';

const TILE = { width: 256, height: 140 };

/** What is written about an asset; nothing where there is nothing, as for shares. */
export function NewsFeed({ type, symbol }: { type: MarketType; symbol: string }) {
  const { currentData } = useGetMarketDataAllPricesQuery(
    { type, symbol },
    { skip: type === 'equities' || !symbol },
  );
  const news = currentData?.prices[0]?.news ?? [];
  if (news.length === 0) return null;
  return (
    <Box>
      <SectionTitle
        title={templateTs1('newsFeedTitle')}
        marginHorizontal="gutter"
        marginBottom="s"
        testID="news-feed-title"
      />
      <Carousel
        data={news}
        renderItem={({ item }) => (
          <NewsTile
            item={item}
            analytics={['NewsFeedTile', { symbol, type, source: item.source }]}
          />
        )}
        itemWidth={TILE.width}
        height={TILE.height}
        gap="s"
        paddingHorizontal="gutter"
        marginBottom="s"
        includePagination={isWeb}
        testID="news-feed-carousel"
      />
    </Box>
  );
}

/** Opens the article. */
const NewsTile = ({ item, analytics }: { item: MarketNewsItem; analytics: AnalyticsPair }) => (
  <PressableContainer
    {...TILE}
    accessibilityRole="link"
    backgroundColor="backgroundSecondary"
    borderRadius={16}
    padding="s"
    justifyContent="space-between"
    onPress={() => openUrlInBrowser(item.url)}
    analytics={analytics}
    testID="news-feed-tile"
  >
    <Text variant="title-xs-regular" color="contentTertiary">
      {newsFeedDate(item.publish_date_time)}
    </Text>
    <Text variant="title-s-bold" color="contentPrimary" numberOfLines={3}>
      {item.title}
    </Text>
    <Box flexDirection="row" alignItems="center" gap="xs">
      {item.news_source?.logo_url ? (
        <ImageIcon imgSourceUri={item.news_source.logo_url} size="m" borderRadius={10} />
      ) : null}
      <Text flex={1} variant="title-xs-bold" color="contentPrimary" numberOfLines={1}>
        {item.source}
      </Text>
    </Box>
  </PressableContainer>
);

/** How long ago an article came out. Publishers write the time in two ways. */
export function newsFeedDate(published = ''): string {
  const date = parse(published, 'M/d/yyyy h:mm aaaa', new Date());
  return transactionCellDate(isValid(date) ? date.toISOString() : published);
}
