import type { ReactElement } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { EndlessList } from 'vantu-ui/organisms/list/EndlessList';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AssetCellData } from '@/domain/invest/assetRecords';
import { AssetCell } from '../assetCells';
import type { AssetSearchResult } from './useAssetSearch';
import '@/core/layout/strings';
import './strings';

type Search = Pick<
  AssetSearchResult,
  'hasMoreResults' | 'isError' | 'isLoading' | 'isLoadMoreLoading' | 'loadMore' | 'retry' | 'stocks'
>;

interface AssetSectionListProps {
  search: Search;
  /** Stands above the shares once they are there, and counts as a result. */
  header?: ReactElement;
  noResultsText?: string;
  onPressAsset: (asset: AssetCellData) => void;
  testID: string;
}

/** What a search for shares has found, or why there is nothing. */
export function AssetSectionList(props: AssetSectionListProps) {
  const { search, header, onPressAsset, testID, noResultsText } = props;
  const { stocks, isLoading, isError, hasMoreResults, isLoadMoreLoading } = search;
  const { spacing } = useDesignTheme();
  return (
    <EndlessList
      items={isLoading ? [] : stocks}
      keyExtractor={({ symbol }) => symbol}
      describeItem={({ name }) => name}
      renderItem={(asset, index, isLast) => (
        <CardRow isFirst={index === 0} isLast={isLast}>
          <AssetCell
            asset={asset}
            showSymbol
            showDivider={!isLast}
            onPress={() => onPressAsset(asset)}
            analytics={['InvestSearchAsset', { symbol: asset.symbol }]}
          />
        </CardRow>
      )}
      header={isLoading ? <SearchSkeleton /> : header}
      error={isError ? <SearchError onRetry={search.retry} /> : undefined}
      empty={isLoading || header ? undefined : <NoResults text={noResultsText} />}
      onEndReached={hasMoreResults && !isLoadMoreLoading ? search.loadMore : undefined}
      endReachedThreshold={0.1}
      contentContainerStyle={{ paddingHorizontal: spacing.m, paddingBottom: spacing.l }}
      testID={testID}
    />
  );
}

const RADIUS = 12;

/** A card would have to hold all rows, and a long list draws only those in sight. */
const CardRow = (props: { isFirst: boolean; isLast: boolean; children: ReactElement }) => (
  <Box
    backgroundColor="backgroundSecondary"
    paddingHorizontal="s"
    borderTopLeftRadius={props.isFirst ? RADIUS : 0}
    borderTopRightRadius={props.isFirst ? RADIUS : 0}
    borderBottomLeftRadius={props.isLast ? RADIUS : 0}
    borderBottomRightRadius={props.isLast ? RADIUS : 0}
  >
    {props.children}
  </Box>
);

const ROWS = ['first', 'second', 'third', 'fourth', 'fifth'];

const SearchSkeleton = () => (
  <Card testID="invest-search-loading">
    {ROWS.map((name, index) => (
      <SkeletonCellTemplate
        key={name}
        LeftmostColumn={<RoundSkeleton />}
        leftColumnLabels={['Primary']}
        borderBottom={index < ROWS.length - 1}
      />
    ))}
  </Card>
);

const SearchError = ({ onRetry }: { onRetry: () => unknown }) => (
  <MessageCard
    title={templateTs1('investAssetSearchErrorTitle')}
    text={templateTs1('investAssetSearchErrorBody')}
    testID="invest-search-error"
  >
    <Button
      size="small"
      variant="secondary"
      color="productInvest"
      onPress={onRetry}
      analytics={['InvestAssetSearchRetry']}
      testID="invest-search-retry"
    >
      {templateTs1('loadFailedRetry')}
    </Button>
  </MessageCard>
);

const NoResults = ({ text = templateTs1('investAssetSearchNoResultsBody') }) => (
  <MessageCard
    title={templateTs1('investAssetSearchNoResultsTitle')}
    text={text}
    testID="invest-search-no-results"
  />
);

interface MessageCardProps {
  title: string;
  text: string;
  children?: ReactElement;
  testID: string;
}

const MessageCard = ({ title, text, children, testID }: MessageCardProps) => (
  <Card marginTop="s" paddingBottom="m" aria-live="polite" testID={testID}>
    <CardTitle title={title} testID={`${testID}-title`} />
    <Text variant="title-s-regular" color="contentSecondary">
      {text}
    </Text>
    {children ? (
      <Box marginTop="s" alignItems="flex-start">
        {children}
      </Box>
    ) : null}
  </Card>
);
