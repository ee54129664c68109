/*
 * Loads one ledger entry by the ID in the route and lays out its details. `Loaded` takes the query
 * and a skeleton, and hands the entry to `Details` once there is one. `Details` then stacks up to
 * three cards: a header with name and amount, the split of a boosted earning, and the list of rows
 * from `getPointsLedgerDetailItems`.
 */
import type { RouteProp } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsLedgerEntry } from '@/domain/points/endpoints';
import { useGetPointsLedgerEntryQuery } from '@/domain/points/pointsLedgerApi';
import { getPointsText } from '@/domain/points/pointsTexts';
import { nameOfEntry, PointsEntryIcon } from '../home/PointsCell';
import type { PointsRoutes } from '../routes';
import { EntrySpendTierCard } from './EntrySpendTierCard';
import { getPointsLedgerDetailItems } from './getPointsLedgerDetailItems';
import '../strings';

interface PointsEntryDetailsScreenProps {
  route: RouteProp<PointsRoutes, 'PointsEntryDetailsScreen'>;
}

/**
 * Skeleton and loaded header both build `points-entry-details-header` from this, so a test that
 * looks for that ID can find either of them.
 */
const TEST_ID = 'points-entry-details';

/** One movement of points: where it came from, and how it was counted. */
export function PointsEntryDetailsScreen({ route }: PointsEntryDetailsScreenProps) {
  // The route carries just the ID. The entry itself comes from this query, so the screen doesn't
  // depend on a list having been loaded before.
  const query = useGetPointsLedgerEntryQuery({ entryId: route.params.id });
  return (
    <ScrollLayout testID={`${TEST_ID}-screen`}>
      <Loaded
        query={query}
        skeleton={
          <>
            <Card marginTop="m">
              <Header skeleton testID={`${TEST_ID}-header`} />
            </Card>
            <PointsLedgerEntryItemsSkeleton />
          </>
        }
        failedTitle={templateTs1('pointsEntryFailedTitle')}
        failedTestID={`${TEST_ID}-load-failed`}
        mayBeGone
      >
        {(entry) => <Details entry={entry} />}
      </Loaded>
    </ScrollLayout>
  );
}

/**
 * Takes an entry that is already there, so nothing in here has to deal with loading or failure.
 */
function Details({ entry }: { entry: PointsLedgerEntry }) {
  // Can be empty, in which case the list card is left out rather than drawn without content. The
  // border goes below each row but the last: with five rows, those at index 0 to 3 have one. The
  // test IDs serve as keys and so must differ within an entry.
  const rows = getPointsLedgerDetailItems(entry);
  return (
    <>
      <Card marginTop="m">
        <Header
          eyebrow={nameOfEntry(entry)}
          eyebrowAccessibilityRole="header"
          title={getPointsText(entry.entry_amount)}
          subheader={entry.client_display.entry_subtitle}
          rightNode={<PointsEntryIcon entry={entry} />}
          testID={`${TEST_ID}-header`}
        />
      </Card>
      <EntrySpendTierCard entry={entry} />
      {rows.length > 0 ? (
        <Card testID={`${TEST_ID}-list`}>
          {rows.map((row, index) => (
            <DetailsRow key={row.testID} {...row} borderBottom={index < rows.length - 1} />
          ))}
        </Card>
      ) : null}
    </>
  );
}

const PointsLedgerEntryItemsSkeleton = () => (
  <TransactionDetailsListSkeleton
    marginVertical="none"
    testID="points-ledger-entry-items-skeleton"
  />
);
