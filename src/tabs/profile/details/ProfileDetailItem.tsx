import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { formatAddress } from '@/core/forms/address/formatAddress';
import type { FormAddress } from '@/core/forms/address/types';

export interface ProfileDetail {
  /** Tells the item from the others, also for tests. */
  key: string;
  leftColumnPrimaryLabel: string;
  leftColumnSecondaryLabel?: string;
  address?: FormAddress;
  /** The value is on its way. */
  isLoading?: boolean;
  isEditable?: boolean;
  isHidden?: boolean;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  borderBottom?: boolean;
  multilineSecondaryLabel?: boolean;
}

/** One thing that the customer's record says, and the way to change it. */
export function ProfileDetailItem({ item }: { item: ProfileDetail }) {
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
