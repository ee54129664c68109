/*
 * Draws a card of detail cells from a list of plain item objects. The card drops the hidden items
 * and sets the divider of the others, then an inner component maps each item to the props of its
 * cell. Address formatting, the skeleton and the right to press are settled there, so the code
 * that builds the items only states values.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { formatAddress } from '@/core/forms/address/formatAddress';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface ProfileDetail {
  /** Tells the item from the others, also for tests. */
  key: string;
  leftColumnPrimaryLabel: string;
  leftColumnSecondaryLabel?: string;
  /**
   * When set, it replaces leftColumnSecondaryLabel and makes the cell multiline.
   */
  address?: FormAddress;
  /** The value is on its way. */
  isLoading?: boolean;
  /**
   * Without it the cell has no chevron, and an onPress that was given is dropped.
   */
  isEditable?: boolean;
  isHidden?: boolean;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  /**
   * DetailsCard overwrites this for each item it shows.
   */
  borderBottom?: boolean;
  multilineSecondaryLabel?: boolean;
}

/** Details with a line between each two. */
export function DetailsCard({ items, testID }: { items: ProfileDetail[]; testID: string }) {
  // Filtering comes before the index is used, so the last cell shown has no line: of three items
  // with the last hidden, the second has index 1, and 1 < 1 is false.
  const shown = items.filter(({ isHidden }) => !isHidden);
  return (
    <Card testID={testID}>
      {shown.map((item, index) => (
        <ProfileDetailItem
          key={item.key}
          item={{ ...item, borderBottom: index < shown.length - 1 }}
        />
      ))}
    </Card>
  );
}

export const DetailsFailed = () => (
  <LoadFailedCard title={templateTs1('profileDetailsFailed')} testID="profile-details-failed" />
);

/** One thing that the customer's record says, and the way to change it. */
function ProfileDetailItem({ item }: { item: ProfileDetail }) {
  // Whatever stays in cell is spread onto DetailsCell, so a new field becomes a prop there unless
  // it is taken out here.
  const { key, address, isLoading = false, isEditable = false, isHidden, ...cell } = item;
  if (isHidden) return null;
  return (
    <DetailsCell
      {...cell}
      leftColumnSecondaryLabel={address ? formatAddress(address) : cell.leftColumnSecondaryLabel}
      multilineSecondaryLabel={address !== undefined || cell.multilineSecondaryLabel}
      skeleton={isLoading}
      chevron={isEditable}
      onPress={isEditable ? cell.onPress : undefined}
      testID={key}
    />
  );
}
