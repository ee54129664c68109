import type { BankingFeatureStatus } from '@/domain/banking/availability/availabilityStatuses';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/getBankingFeatureFlagsAvailability';
import {
  isBankingFeatureAvailable,
  isBankingFeatureInRestrictedStatus,
  isBankingFeatureUndiscoverable,
  isRecurringTransferFeatureAvailable,
} from '@/domain/banking/availability/statusPredicates';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { statusesOfItem } from './itemFlags';

type Flags = BankingFlagsAvailability;

/** An item with several features works as long as one of them does. */
const hasFeatureThat = (
  test: (status?: BankingFeatureStatus) => boolean,
  id: CashControlItemId,
  flags: Flags,
): boolean => {
  const statuses = statusesOfItem(id, flags);
  return statuses.length === 0 || statuses.some(test);
};

export const isCashControlItemAvailable = (id: CashControlItemId, flags: Flags): boolean =>
  hasFeatureThat(isBankingFeatureAvailable, id, flags);

/** Not offered to this customer at all. */
export const isCashControlItemUndiscoverable = (id: CashControlItemId, flags: Flags): boolean =>
  !hasFeatureThat((status) => !isBankingFeatureUndiscoverable(status), id, flags);

const isShown = (status?: BankingFeatureStatus) =>
  !isBankingFeatureUndiscoverable(status) && !isBankingFeatureInRestrictedStatus(status);

export const shouldDisplayCashControlItem = ({
  id,
  bankingFlagsAvailability,
}: {
  id: CashControlItemId;
  bankingFlagsAvailability: Flags;
}): boolean =>
  hasFeatureThat(
    id === 'recurring-transfers' ? isRecurringTransferFeatureAvailable : isShown,
    id,
    bankingFlagsAvailability,
  );
