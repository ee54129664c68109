import { selectFeatureBankingDownStateAvailabilityEnabled } from '@/core/bankingUser/bankingFeatureSelectors';
import { useBooleanFlag } from '@/core/flags/useBooleanFlag';
import { useAppSelector } from '@/core/store/hooks';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/getBankingFeatureFlagsAvailability';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { getCashControlItemBlockedState } from './getCashControlItemBlockedState';
import { isCashControlItemAvailable } from './itemAvailability';

/** Tells which items are out of use: by themselves, or with all that moves money. */
export function useIsCashControlItemBlocked(flags: BankingFlagsAvailability) {
  const isDownstateEnabled = useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled);
  const isMoneyMovementUIFeaturesBlocked =
    useBooleanFlag('money-movement-ui-features-disabled') === true;
  return (id: CashControlItemId): boolean =>
    getCashControlItemBlockedState({
      id,
      isBankingFeatureAvailable: isCashControlItemAvailable(id, flags),
      isDownstateEnabled,
      isMoneyMovementUIFeaturesBlocked,
    }).pressBlocked;
}
