/*
 * Shows one pocket's search results as an endless list, with loading, empty and failed states.
 * usePocketTransactions holds the query and its paging; the component here turns its flags into
 * list props and adds no state of its own. A failure goes to SearchError, which picks between a
 * plain message and one with a retry, and a search that is bounded by a start date may end in a
 * footer that links to the statements.
 */
import { useNavigation } from '@react-navigation/native';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { BodyDisclaimer } from 'vantu-ui/molecules/disclaimers';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { SearchFailed } from '@/components/transactions/activityPage/SearchFailed';
import { InfiniteTransactionList } from '@/components/transactions/list/InfiniteTransactionList';
import { useOpenTransactionDetails } from '@/components/transactions/useOpenTransactionDetails';
import { useSayFound } from '@/core/search/useSayFound';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PocketSearchParams } from '@/domain/transactions/endpoints';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import { usePocketTransactions } from './usePocketTransactions';
import './strings';

/**
 * A changed pocketId or searchParams becomes a new query, so the list begins again at the first
 * page; testID is also the stem of the footer's and the size message's IDs.
 */
interface PocketTransactionsProps {
  pocketId: string;
  searchParams: PocketSearchParams;
  testID: string;
}

/** What a search of a pocket's activity found. */
export function PocketTransactions({ pocketId, searchParams, testID }: PocketTransactionsProps) {
  const activity = usePocketTransactions(pocketId, searchParams);
  const openDetails = useOpenTransactionDetails(pocketId);
  const { combinedTransactions } = activity;
  // Keys in the order of the rows shown, taken over all pages loaded so far.
  const found = combinedTransactions.map(getTransactionKey);
  // While the first page loads, undefined stands for "not known yet", which an empty array would
  // confuse with "nothing found". The parameters go in as text because the search object is built
  // anew on each render, and equal searches must compare as equal.
  useSayFound(activity.isLoading ? undefined : found, JSON.stringify(searchParams));
  return (
    <InfiniteTransactionList
      items={combinedTransactions}
      onPress={openDetails}
      skeleton={activity.isLoading}
      shouldShowTitle={false}
      showEmptyList={combinedTransactions.length === 0}
      cardHeaderText={templateTs1('transactionSearchEmptyHeader')}
      cardSubHeaderText={templateTs1('transactionSearchEmptySubHeader')}
      isFetching={activity.isFetchingNextPage}
      error={activity.hasFailed ? <SearchError {...activity} testID={testID} /> : undefined}
      footer={
        activity.shouldShowDisclaimer ? (
          <TransactionDisclaimer testID={`${testID}-disclaimer`} />
        ) : undefined
      }
      oneEndReached={activity.fetchNextPage}
      onRefresh={activity.refresh}
      testID={testID}
    />
  );
}

/**
 * Derived from the hook's return type, so a renamed or retyped member fails to compile here.
 */
type SearchErrorProps = Pick<
  ReturnType<typeof usePocketTransactions>,
  'combinedTransactions' | 'isQuerySizeTooLarge' | 'retry'
> & { testID: string };

function SearchError(props: SearchErrorProps) {
  const { combinedTransactions, isQuerySizeTooLarge, retry, testID } = props;
  // Must come first: the same search would be just as large again, so this message offers no retry
  // and asks for a narrower search instead.
  if (isQuerySizeTooLarge) {
    return (
      <ListMessage
        title={templateTs1('transactionSearchTooLarge')}
        text={templateTs1('transactionSearchTooLargeText')}
        testID={`${testID}-too-large`}
      />
    );
  }
  // Rows can be there despite the failure, when a later page failed after earlier ones had loaded.
  // The retry then fetches that page only; otherwise it refetches the query.
  return <SearchFailed hasRows={combinedTransactions.length > 0} onRetry={retry} testID={testID} />;
}

/** Leads on to the statements, which hold what a search doesn't reach. */
function TransactionDisclaimer({ testID }: { testID?: string }) {
  const { navigate } = useNavigation();
  return (
    <BodyDisclaimer testID={testID}>
      <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
        {templateTs1('customDateRangeDisclaimer')}
        <Text variant="title-xs-medium" color="accentA">
          <InlineLink
            color="accentA"
            onPress={() => navigate('Profile', { screen: 'Statements' })}
            analytics={['TransactionSearchStatements']}
            testID={testID}
          >
            {templateTs1('customDateRangeDisclaimerTooltip')}
          </InlineLink>
        </Text>
      </Text>
    </BodyDisclaimer>
  );
}
