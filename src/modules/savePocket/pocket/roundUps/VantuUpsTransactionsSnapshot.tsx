/*
 * Loads round-up transactions for the signed-in user and shows the first page as a list whose rows
 * open their details. The query is run again on each mount, so the list does not rest on an older
 * result.
 */
import { TransactionList } from '@/components/transactions/TransactionList';
import { useOpenTransactionDetails } from '@/components/transactions/useOpenTransactionDetails';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetValueShowcaseTransactionsInfiniteQuery } from '@/domain/banking/bankingApi';

const SHOWN_ROWS = 25;

/** The latest round-ups. */
export function VantuUpsTransactionsSnapshot() {
  const userId = useAppSelector(selectUserId);
  const openDetails = useOpenTransactionDetails();
  const { data, isError } = useGetValueShowcaseTransactionsInfiniteQuery(
    { userId, category: 'roundups', limit: SHOWN_ROWS },
    { refetchOnMountOrArgChange: true },
  );
  // An error matters only with nothing to show: if a later load fails, the rows already there
  // stay. Without data and without an error, the list shows its skeleton.
  if (isError && !data) {
    return (
      <LoadFailedCard
        title={templateTs1('pocketActivityLoadFailed')}
        testID="round-ups-activity-failed"
      />
    );
  }
  return (
    <TransactionList
      items={data?.pages[0]?.transactions ?? []}
      onPressItem={openDetails}
      vantuUpType="ROUND_UP"
      skeleton={!data}
      product="RoundUps"
      testID="round-ups-activity"
    />
  );
}
