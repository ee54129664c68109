import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { instrumentCategoryToAssetCategory } from '@/domain/invest/assetRecords';
import {
  useGetInstrumentSearchMetadataQuery,
  useGetInvestInstrumentQuery,
} from '@/domain/invest/investApi';
import { latestOrdersOf, useGetInvestOrdersQuery } from '@/domain/invest/investOrdersApi';
import { CategoryCell } from '../assetCells';
import type { InvestNavigation } from '../routes';
import './strings';

interface SectionProps {
  symbol: string;
  navigation: InvestNavigation;
}

interface TransactionHistoryButtonProps extends SectionProps {
  /** The share, perhaps another one, among whose orders the page asks to look. */
  soughtSymbol?: string;
}

/** Leads to the orders in this share, once there are any. */
export function TransactionHistoryButton(props: TransactionHistoryButtonProps) {
  const { symbol, soughtSymbol, navigation } = props;
  const accountId = useAppSelector(selectInvestEnrollmentId) ?? '';
  const { currentData } = useGetInvestOrdersQuery(latestOrdersOf(accountId, symbol), {
    skip: !accountId || !symbol,
  });
  if (!currentData?.transactions.length && !soughtSymbol) return null;
  return (
    <Card marginHorizontal="gutter">
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('investTransactionHistoryTitle')}
        onPress={() =>
          navigation.navigate('TransactionHistory', { symbol: soughtSymbol ?? symbol })
        }
        analytics={['AssetTransactionHistoryButton', { symbol }]}
        testID="asset-transaction-history-button"
      />
    </Card>
  );
}

/** Leads to shares like this one. */
export function CategoriesSection({ symbol, navigation }: SectionProps) {
  const instrument = useGetInvestInstrumentQuery(symbol || skipToken);
  const metadata = useGetInstrumentSearchMetadataQuery();
  const isLoading = instrument.isLoading || metadata.isLoading;
  const found = metadata.currentData?.categories.find(
    ({ name }) => name === instrument.currentData?.invest_category,
  );
  const category = found && instrumentCategoryToAssetCategory(found);
  // A title with nothing below it only puzzles.
  if (!isLoading && !category) return null;
  return (
    <Box marginHorizontal="gutter" marginTop="l">
      <SectionTitle size="big" title={templateTs1('investAssetDetailsCategoriesTitle')} />
      <Card>
        {category ? (
          <CategoryCell
            category={category}
            onPress={() => navigation.navigate('AssetCategory', { category })}
            analytics={['InvestAssetCategoryListItem', { name: category.name }]}
          />
        ) : (
          <SkeletonCellTemplate
            LeftmostColumn={<RoundSkeleton />}
            leftColumnLabels={['Primary']}
            testID="asset-category-skeleton"
          />
        )}
      </Card>
    </Box>
  );
}

/** Who provides what this page is made of. */
export const DisclosuresLink = () => (
  <Text
    variant="title-xs-regular"
    color="contentTertiary"
    textAlign="center"
    marginHorizontal="m"
    marginVertical="l"
  >
    <InlineLink
      color="contentTertiary"
      onPress={() => void openUrlInBrowser(config.INVEST_MARKET_DATA_URL)}
      analytics={['InvestAssetXigniteDisclosuresLink']}
      testID="invest-asset-market-data"
    >
      {templateTs1('investAssetDisclosure1')}
    </InlineLink>
    {` ${templateTs1('investAssetDisclosure2')} `}
    <InlineLink
      color="contentTertiary"
      onPress={() => void openUrlInBrowser(config.VANTU_DRIVEWEALTH_RISK_DISCLOSURES)}
      analytics={['InvestAssetDisclosuresLink']}
      testID="invest-asset-disclosures"
    >
      {templateTs1('investAssetDisclosure3')}
    </InlineLink>
  </Text>
);
