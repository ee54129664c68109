/*
 * Draws one ledger entry as a cell of a list, with icon, name, date and amount. The name and the
 * icon are worked out by two exported helpers that the details screen uses as well, so an entry
 * looks the same in both places and a change to either helper shows in both.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellText } from 'vantu-ui/molecules/cells/CellText';
import { getPointsCellTransactionIcon } from '@/components/points/pointsLooks';
import { TransactionName } from '@/components/transactions/TransactionCell';
import { useAsTimePasses } from '@/core/hooks/useAsTimePasses';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsLedgerEntry } from '@/domain/points/endpoints';
import { getPointsText } from '@/domain/points/pointsTexts';
import { transactionCellDate } from '@/domain/transactions/transactionFormats';
import '../strings';

interface PointsCellProps {
  entry: PointsLedgerEntry;
  /**
   * Left to the list, since a cell can't know whether it is the last one.
   */
  borderBottom: boolean;
  onPress: () => void;
}

const TEST_ID = 'points-cell';

/** One movement of points. */
export function PointsCell({ entry, borderBottom, onPress }: PointsCellProps) {
  const { entry_amount, created_ts, client_display: shown } = entry;
  // The hook gets a function and not a finished text, so that it can work the date out again
  // later.
  const date = useAsTimePasses(() => transactionCellDate(created_ts));
  // Only a gain is coloured. Zero and negative amounts are passed as plain text and keep the
  // default colour of the cell. The date stands alone unless the boost has a name, in which case
  // both share one line.
  return (
    <BigCell
      LeftmostColumn={<PointsEntryIcon entry={entry} />}
      LeftColumnPrimary={
        <TransactionName isPending={false} testID={TEST_ID}>
          {nameOfEntry(entry)}
        </TransactionName>
      }
      LeftColumnSecondary={
        shown.entry_subtitle ? (
          <CellText cellTextVariant="secondary" testID={`${TEST_ID}-refund`}>
            {shown.entry_subtitle}
          </CellText>
        ) : undefined
      }
      leftColumnTertiaryLabel={
        shown.boost?.name
          ? templateTs1('pointsEntryDateAndBoost', { value1: date, value2: shown.boost.name })
          : date
      }
      rightColumnPrimaryLabel={
        entry_amount > 0
          ? { text: getPointsText(entry_amount), color: 'accentG' }
          : getPointsText(entry_amount)
      }
      chevron={false}
      borderBottom={borderBottom}
      onPress={onPress}
      testID={TEST_ID}
    />
  );
}

export function nameOfEntry({ client_display, entry_type }: PointsLedgerEntry): string {
  // The title sent with the entry wins over the wording by type. An `EARN` entry titled "Market"
  // is called Market, and without a title it gets the general text for earned points.
  if (client_display.entry_title) return client_display.entry_title;
  switch (entry_type) {
    case 'EARN':
      return templateTs1('pointsEntryEarned');
    case 'REDEEM':
      return templateTs1('pointsEntryRedeemed');
    // Takes in each type other than `EARN` and `REDEEM`, so a type added later would be named as
    // points taken back until it has a case of its own.
    default:
      return templateTs1('pointsEntryTakenBack');
  }
}

export function PointsEntryIcon({ entry }: { entry: PointsLedgerEntry }) {
  // Both may be missing from an entry. They are passed on as they are, and
  // `getPointsCellTransactionIcon` settles icon and colours together.
  const { merchant_category, ledger_entry_product_type } = entry.client_display;
  const look = getPointsCellTransactionIcon(
    entry.entry_type,
    merchant_category,
    ledger_entry_product_type,
  );
  return (
    <CircleWell color={look.backgroundColor} testID="points-transaction-circle-well">
      <VANTUIcon
        name={look.iconName}
        color={look.iconColor}
        size="l"
        testID="transaction-details-reward-icon"
      />
    </CircleWell>
  );
}
