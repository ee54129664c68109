/*
 * Lists what makes up the spending of a period: the categories with their totals, or the
 * transactions once a category is selected. Pressing a category hands it to the owner, whose new
 * selection comes back as a prop and goes to the hook that supplies the items; pressing a
 * transaction opens its details. Missing data and failures are settled first, so what follows
 * deals with loading and loaded lists.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SearchFailed } from '@/components/transactions/activityPage/SearchFailed';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CellsSkeleton } from '../../parts/CellsSkeleton';
import { useOpenCreditCardTransaction } from '../useOpenCreditCardTransaction';
import type { SpendingInsightPeriod } from './periods';
import { SpendingInsightsCell } from './SpendingInsightsCell';
import { type SpendInsightsCellItem, useSpendingList } from './useSpendingList';
import './strings';

interface SpendingInsightsListProps {
  period: SpendingInsightPeriod;
  selectedCategory: string | null;
  /**
   * Takes no null: a category can be entered from this list but not left, which is done with the
   * pill for all in the filter.
   */
  selectCategory: (category: string) => void;
}

const TEST_ID = 'spending-insights-list';

/** What the chart above is made of. */
export function SpendingInsightsList(props: SpendingInsightsListProps) {
  const { period, selectedCategory, selectCategory } = props;
  const { items, isLoading, isMissing, hasFailed, retry } = useSpendingList(
    period,
    selectedCategory,
  );
  const openDetails = useOpenCreditCardTransaction();
  // The two kinds of item share one handler, and the check of the type gives each branch the field
  // it needs.
  const press = (item: SpendInsightsCellItem) =>
    item.type === 'CATEGORY' ? selectCategory(item.category) : openDetails(item.transaction);
  // Goes before the other states and leaves out even the card, so nothing is drawn here whatever
  // else the hook reports.
  if (isMissing) return null;
  // The message needs something to call, so it is shown only if the hook also gives a `retry`.
  // `hasRows` is false because the message takes the place of the rows.
  if (hasFailed && retry) {
    return (
      <Card testID={TEST_ID}>
        <SearchFailed hasRows={false} onRetry={retry} product="CreditCard" testID={TEST_ID} />
      </Card>
    );
  }
  // Rows are keyed by category name or transaction ID and not by position, so a row stays with its
  // item when the order changes. Of three items the one at index 2 counts as last and goes without
  // its border.
  return (
    <Card paddingHorizontal="s" testID={TEST_ID}>
      <SpendingInsightsListHeader
        isLoading={isLoading}
        dataSize={items.length}
        hasSelectedCategory={selectedCategory !== null}
      />
      {isLoading ? (
        <CellsSkeleton amount={3} />
      ) : (
        items.map((item, index) => (
          <SpendingInsightsCell
            key={item.type === 'CATEGORY' ? item.category : item.transaction.transaction_id}
            item={item}
            onPress={() => press(item)}
            isLast={index === items.length - 1}
          />
        ))
      )}
    </Card>
  );
}

interface SpendingInsightsListHeaderProps {
  isLoading: boolean;
  /**
   * The number of items, not of what they contain: for categories it is how many there are, not
   * how many purchases they hold.
   */
  dataSize: number;
  hasSelectedCategory: boolean;
}

/**
 * Title and count are worked out during loading too and passed on together with the skeleton flag.
 * The divider depends on the number of items alone, so an empty list has no line under its header.
 */
function SpendingInsightsListHeader(props: SpendingInsightsListHeaderProps) {
  const { isLoading, dataSize, hasSelectedCategory } = props;
  return (
    <>
      <Box paddingVertical="s" gap="tiny">
        <Text
          variant="title-s-bold"
          accessibilityRole="header"
          skeleton={isLoading}
          skeletonOptions={{ width: 120 }}
        >
          {templateTs1(
            hasSelectedCategory
              ? 'creditCardSpendingInsightsListCategoryTitle'
              : 'creditCardSpendingInsightsListTitle',
          )}
        </Text>
        <Text
          variant="title-xs-regular"
          color="contentSecondary"
          skeleton={isLoading}
          skeletonOptions={{ width: 90 }}
          testID={`${TEST_ID}-count`}
        >
          {buildListHeaderSubtitle(hasSelectedCategory, dataSize)}
        </Text>
      </Box>
      {dataSize > 0 ? <Divider /> : null}
    </>
  );
}

/**
 * Gives "1 category" or "3 transactions". For 0 it is "No transactions" in both kinds of list, as
 * no categories means that nothing was spent.
 */
function buildListHeaderSubtitle(hasSelectedCategory: boolean, count: number): string {
  if (count === 0) return templateTs1('creditCardSpendingInsightsListNoTransactions');
  // `as const` keeps the endings as literal types, so the key put together below is one of a few
  // known names and not just any string.
  const [one, several] = hasSelectedCategory
    ? (['Transaction', 'Transactions'] as const)
    : (['Category', 'Categories'] as const);
  // The ending completes the key: a count of 1 with a category selected looks up
  // `creditCardSpendingInsightsListTransaction` and gives "1 transaction".
  return `${count} ${templateTs1(`creditCardSpendingInsightsList${count === 1 ? one : several}`)}`;
}
