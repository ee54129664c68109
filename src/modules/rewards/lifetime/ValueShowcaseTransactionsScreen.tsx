import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { Header } from 'vantu-ui/molecules/Header';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { Layout } from 'vantu-ui/templates/Layout';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { SearchFailed } from '@/components/transactions/activityPage/SearchFailed';
import { InfiniteTransactionList } from '@/components/transactions/list/InfiniteTransactionList';
import { useOpenTransactionDetails } from '@/components/transactions/useOpenTransactionDetails';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetValueShowcaseTransactionsInfiniteQuery } from '@/domain/banking/bankingApi';
import { useValueShowcaseTotalBalance } from '@/domain/rewards/useValueShowcaseToastMessages';
import { CashbackCell, Footnote, InterestCell, RoundupsCell } from './HowToSaveMoreCells';
import { SHOWCASE_CATEGORIES } from './showcaseCategories';
import './strings';
import { useValueShowcaseCellsData } from './useValueShowcaseCellsData';

const TEST_ID = 'value-showcase-transactions';
const PAGE_LENGTH = 25;

type Filter = 'all' | (typeof SHOWCASE_CATEGORIES)[number]['key'];

const FILTER_ITEMS = [
  {
    key: 'all',
    label: templateTs1('lifetimeRewardsDetailsFilterAllOptionLabel'),
    analytics: ['AllCategoriesFilter'],
    leftNode: undefined,
  },
  ...SHOWCASE_CATEGORIES,
] as const;

/** What stands behind the sums that the account has brought in. */
export function ValueShowcaseTransactionsScreen() {
  useScreenFocusTimer('ValueShowcaseTransactions');
  const { spacing } = useDesignTheme();
  const [filter, setFilter] = useState<Filter>('all');
  return (
    <Layout withoutGutter testID={`${TEST_ID}-screen`}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ flexGrow: 0, flexShrink: 0 }}
        contentContainerStyle={{ padding: spacing.gutter, gap: spacing.xs }}
        testID={`${TEST_ID}-list`}
      >
        {FILTER_ITEMS.map(({ key, label, analytics, leftNode }, index) => (
          <Pill
            key={key}
            text={label}
            leftNode={leftNode}
            isActive={key === filter}
            onPress={() => setFilter(key)}
            analytics={analytics}
            testID={`${TEST_ID}-pill-${index}`}
          />
        ))}
      </ScrollView>
      <Box flex={1} paddingHorizontal="gutter">
        <Transactions key={filter} filter={filter} />
      </Box>
    </Layout>
  );
}

/** Leads to the ways to earn more. */
export function HowToSaveMoreButton() {
  const { navigate } = useNavigation();
  return (
    <NavigationHeaderAction
      icon="GenericLocalInfo"
      color="primaryA"
      accessibilityLabel={templateTs1('howToSaveMoreTitle')}
      onPress={() => navigate('Rewards', { screen: 'HowToSaveMore' })}
      analytics={['ValueShowcaseInfo']}
      testID="value-showcase-info-icon"
    />
  );
}

function Transactions({ filter }: { filter: Filter }) {
  const userId = useAppSelector(selectUserId);
  const openDetails = useOpenTransactionDetails();
  const category = filter === 'all' ? undefined : filter;
  const query = useGetValueShowcaseTransactionsInfiniteQuery(
    { userId, category, limit: PAGE_LENGTH },
    // Loaded again, a list begins with its first page: to read all would take the longer, the further one had looked.
    { refetchOnMountOrArgChange: true, refetchCachedPages: false },
  );
  const pages = query.currentData?.pages;
  const items = pages?.flatMap(({ transactions }) => transactions) ?? [];
  const isEmpty = pages !== undefined && items.length === 0;
  const header = <ValueShowcaseTransactionsCustomHeader filter={filter} />;
  if (isEmpty && category) {
    return (
      <ScrollView>
        <Box paddingHorizontal="s">{header}</Box>
        <ValueShowcaseTransactionsEmptyState filterKey={category} />
      </ScrollView>
    );
  }
  return (
    <InfiniteTransactionList
      items={items}
      onPress={openDetails}
      CustomHeaderComponent={header}
      shouldShowTitle={false}
      skeleton={!pages && !query.isError}
      showEmptyList={isEmpty}
      cardHeaderText={templateTs1('lifetimeRewardsTransactionsNone')}
      cardSubHeaderText={templateTs1('lifetimeRewardsTransactionsNoneText')}
      isFetching={query.isFetchingNextPage}
      error={
        query.isError ? (
          <SearchFailed
            hasRows={items.length > 0}
            onRetry={query.isFetchNextPageError ? query.fetchNextPage : query.refetch}
            testID={TEST_ID}
          />
        ) : undefined
      }
      oneEndReached={query.hasNextPage && !query.isFetching ? query.fetchNextPage : undefined}
      testID={TEST_ID}
    />
  );
}

/** What the rows below come to, over the account's whole life. */
function ValueShowcaseTransactionsCustomHeader({ filter }: { filter: Filter }) {
  const { isLoading, currentTotal, categories } = useValueShowcaseTotalBalance();
  const selected = SHOWCASE_CATEGORIES.find(({ key }) => key === filter);
  const value = selected
    ? categories.find(({ category }) => category === selected.key)?.rewardsTotal
    : currentTotal;
  return (
    <>
      <Header
        eyebrow={
          selected
            ? templateTs1('lifetimeRewardsDetailsFilterCategoryOptionHeader', {
                category: selected.label,
              })
            : templateTs1('lifetimeRewardsDetailsFilterAllHeader')
        }
        title={safeToCurrencyFormat({ value })}
        skeleton={isLoading}
        skeletonLabels={['title']}
        testID="infinite-transaction-amount"
      />
      <Divider />
    </>
  );
}

type EmptyStateProps = { filterKey: Exclude<Filter, 'all'> };

/** Nothing of this kind came in yet, so it says how that begins. */
function ValueShowcaseTransactionsEmptyState({ filterKey }: EmptyStateProps) {
  const data = useValueShowcaseCellsData();
  const testID = `${TEST_ID}-empty`;
  return (
    <Box paddingTop="m">
      <Card testID={`${testID}-card`}>
        {filterKey === 'cashback' ? <CashbackCell /> : null}
        {filterKey === 'interests' ? <InterestCell {...data.interestCellData} /> : null}
        {filterKey === 'roundups' ? <RoundupsCell {...data.roundupsCellData} /> : null}
      </Card>
      {filterKey === 'interests' ? <Footnote type="interests" testID={testID} /> : null}
    </Box>
  );
}
