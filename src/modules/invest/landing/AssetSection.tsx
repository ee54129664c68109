import { Box } from 'vantu-ui/atoms/Box';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SortableTitle } from '@/components/marketData/SortableTitle';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AssetCellData } from '@/domain/invest/assetRecords';
import { useGetWatchlistQuery } from '@/domain/invest/investAccountApi';
import { useGetInvestUserPortfolioQuery } from '@/domain/invest/investApi';
import {
  getFollowingPerformanceValue,
  getPerformanceValue,
  SORT_OPTIONS_FOLLOWING,
  SORT_OPTIONS_PORTFOLIO,
  sortPositions,
  sortWatchlistItems,
} from '@/domain/invest/sortOptions';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import { AssetCell } from '../assetCells';
import { useSortOrder } from './useSortOrder';
import './strings';

interface AssetSectionProps {
  accountId: string;
  onPressAsset: (symbol: string) => void;
}

/** What the customer has, and what else they follow. */
export function AssetSection({ accountId, onPressAsset }: AssetSectionProps) {
  const account = { account_id: accountId };
  const polling = usePricePolling();
  const portfolio = useGetInvestUserPortfolioQuery(account, polling);
  const watchlist = useGetWatchlistQuery(account, polling);
  const positionSorting = useSortOrder('INVEST_PORTFOLIO_SORT_ORDER', 'today_chg_pct');
  const followingSorting = useSortOrder('INVEST_FOLLOWING_SORT_ORDER', 'today_chg_pct');
  const positions = Object.values(portfolio.currentData?.positions ?? {});
  const held = new Set(positions.map(({ symbol }) => symbol));
  const followed = watchlist.currentData?.watchlist.filter(({ symbol }) => !held.has(symbol));
  const lists = {
    // Before both are known, what is held could show among what is only followed. One that failed is
    // asked for again with the next prices, but the other doesn't wait for it.
    isLoading: [portfolio, watchlist].some(({ isLoading, error }) => isLoading && !error),
    onPressAsset,
  };
  return (
    <Box marginHorizontal="gutter">
      {portfolio.error && !portfolio.currentData ? (
        <LoadFailedCard
          title={templateTs1('investLandingPositionsFailed')}
          testID="landing-positions-failed"
        />
      ) : (
        <>
          <AssetList
            {...lists}
            {...POSITIONS}
            {...positionSorting}
            assets={sortPositions(positions, positionSorting.sortOrder)?.map((position) => ({
              ...position,
              imageUrl: position.logo?.composite,
              ...getPerformanceValue(position, positionSorting.sortOrder),
            }))}
          />
          {watchlist.error && !watchlist.currentData ? (
            <LoadFailedCard
              title={templateTs1('investLandingFollowingFailed')}
              testID="landing-following-failed"
            />
          ) : (
            <AssetList
              {...lists}
              {...FOLLOWING}
              {...followingSorting}
              assets={sortWatchlistItems(followed, followingSorting.sortOrder)?.map((item) => ({
                name: item.name,
                symbol: item.symbol,
                instrument_id: item.symbol,
                imageUrl: item.logo?.composite,
                ...getFollowingPerformanceValue(item, followingSorting.sortOrder),
              }))}
            />
          )}
        </>
      )}
    </Box>
  );
}

const POSITIONS = {
  title: templateTs1('investLandingPositionListTitle'),
  options: SORT_OPTIONS_PORTFOLIO,
  testID: 'landing-position',
  sheetTestID: 'invest-landing-portfolio-sort-sheet',
  events: {
    sort: 'InvestPositionSortButton',
    options: 'InvestAssetListPortfolioSortOptions',
    item: 'InvestPositionListItem',
  },
};

const FOLLOWING: typeof POSITIONS = {
  title: templateTs1('investLandingFollowingListTitle'),
  options: SORT_OPTIONS_FOLLOWING,
  testID: 'landing-following',
  sheetTestID: 'invest-landing-following-sort-sheet',
  events: {
    sort: 'InvestFollowingSortButton',
    options: 'InvestAssetListFollowingSortOptions',
    item: 'InvestFollowingListItem',
  },
};

/** What is sorted by these shows what something is worth: no change, and so no arrow. */
const WORTHS = ['total_val', 'share_price'];

type AssetListProps = typeof POSITIONS &
  ReturnType<typeof useSortOrder> & {
    assets?: AssetCellData[];
    isLoading: boolean;
    onPressAsset: (symbol: string) => void;
  };

/** Shares as the customer wants them sorted; without any there is no list. */
function AssetList(props: AssetListProps) {
  const {
    assets = [],
    isLoading,
    sortOrder,
    testID,
    events,
    title,
    options,
    updateSortOrder,
    sheetTestID,
    onPressAsset,
  } = props;
  if (!isLoading && assets.length === 0) return null;
  return (
    <>
      <SortableTitle
        title={title}
        link={templateTs1('investAssetListSortButton')}
        analytics={isLoading ? undefined : [events.sort]}
        options={options}
        selectedOption={sortOrder}
        onSelectOption={updateSortOrder}
        sheet={{
          title: templateTs1('investAssetListSortButton'),
          analytics: [events.options],
          testID: sheetTestID,
        }}
        testID={`${testID}-title`}
      />
      {isLoading ? (
        <Card testID={`${testID}-loading-list`}>
          <SkeletonCellTemplate
            LeftmostColumn={<RoundSkeleton />}
            leftColumnLabels={['Primary']}
            rightColumnLabels={['Primary']}
          />
        </Card>
      ) : (
        <Card testID={`${testID}-list`}>
          {assets.map((asset, index) => (
            <AssetCell
              key={asset.symbol}
              asset={asset}
              showPerformance
              hideValueIcon={WORTHS.includes(sortOrder)}
              showDivider={index < assets.length - 1}
              onPress={() => onPressAsset(asset.symbol)}
              analytics={[events.item, { symbol: asset.symbol }]}
            />
          ))}
        </Card>
      )}
    </>
  );
}
