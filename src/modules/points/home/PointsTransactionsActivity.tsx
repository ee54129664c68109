/*
 * Shows the ledger's entries as a list, with a skeleton while the first ones load, a message with
 * a retry button after a failure, and a card on how to begin when there is nothing to list. The
 * ledger is handed in by the parent, whose scroll view also asks for further pages, since the list
 * here doesn't scroll by itself.
 */
import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { InfiniteTransactionListBase } from '@/components/transactions/list/InfiniteTransactionListBase';
import { NullStateCard, type NullStateIcon } from '@/components/transactions/NoTransactionsCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsNavigation } from '../routes';
import { PointsCell } from './PointsCell';
import type { PointsLedger } from './usePointsLedger';
import '@/domain/transactions/strings';
import '../strings';

interface PointsTransactionsActivityProps {
  /**
   * Held by the parent, so that its refresh and its scroll end act on the same pages as this list.
   */
  ledger: PointsLedger;
  /** The screen itself loads, or is refreshed. */
  isLoading: boolean;
}

const TEST_ID = 'points-transactions-infinite-list';

/** What has come and gone, or how to begin. */
export function PointsTransactionsActivity({ ledger, isLoading }: PointsTransactionsActivityProps) {
  const { navigate } = useNavigation<PointsNavigation>();
  const { entries } = ledger;
  // The ledger's own flag is true only without data and without an error, so fetching a further
  // page doesn't bring the skeleton back.
  const isFirstLoading = isLoading || ledger.isLoading;
  // All three conditions are needed: an empty list while loading or after a failure doesn't tell
  // whether the customer has earned anything.
  if (!isFirstLoading && !ledger.hasFailed && entries.length === 0)
    return <StartEarningPointsCard />;
  const title = templateTs1('pocketTransactionActivity');
  // The key joins both IDs, so two entries that share one of them still differ. After a failure
  // the button calls the ledger's retry, which asks for the next page alone if that is what
  // failed, and for the whole list otherwise.
  return (
    <Box marginBottom="l">
      <InfiniteTransactionListBase
        items={entries}
        keyExtractor={({ entry_id, source_event_id }) => `${entry_id}-${source_event_id}`}
        renderItem={(entry, _, isLast) => (
          <PointsCell
            entry={entry}
            borderBottom={!isLast}
            onPress={() =>
              navigate('PointsEntryDetailsScreen', {
                id: entry.entry_id,
                isModal: true,
                canClose: true,
              })
            }
          />
        )}
        cardHeaderText={title}
        scrollEnabled={false}
        skeleton={isFirstLoading}
        isFetching={ledger.isFetchingNextPage}
        oneEndReached={ledger.fetchNextPage}
        error={
          ledger.hasFailed ? (
            <ListMessage
              title={title}
              text={templateTs1('pointsEntriesFailedText')}
              buttonText={templateTs1('tryAgain')}
              onPress={() => void ledger.retry()}
              analytics={['PointsEntriesRetry']}
              testID={`${TEST_ID}-failed`}
            />
          ) : undefined
        }
        testID={TEST_ID}
      />
    </Box>
  );
}

/**
 * Kept outside of the component, so that renders share one array.
 */
const EARNED: NullStateIcon[] = [
  {
    name: 'GenericRewardsBadge',
    iconColor: 'productPointsExtraDark',
    backgroundColor: 'productPointsPrimary',
  },
];

const StartEarningPointsCard = () => (
  <NullStateCard
    header={templateTs1('pointsEmptyEntriesHeader')}
    subtitle={templateTs1('pointsEmptyEntriesSubHeader')}
    icons={EARNED}
    testID="start-earning-points-card"
  />
);
