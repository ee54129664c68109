import type {
  BankingAvailabilityFlagKey,
  BankingFlagsAvailability,
} from '@/domain/banking/availability/availabilityFlags';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';

const isAnyAvailable =
  (...keys: BankingAvailabilityFlagKey[]) =>
  (isDownStateEnabled: boolean, flags: BankingFlagsAvailability): boolean =>
    !isDownStateEnabled || keys.some((key) => isBankingFeatureAvailable(flags[key]));

/** Whether there is any way left to add money. */
export const getAddMoneyFeatureAvailability = isAnyAvailable(
  'ADD_MONEY_ACH_IN',
  'ADD_MONEY_DEBIT_AFT',
);
/** Whether there is any way left to move it. */
export const getMoveMoneyFeatureAvailability = isAnyAvailable(
  'MOVE_MONEY_ACH_OUT',
  'MOVE_MONEY_DEBIT_OCT',
  'MOVE_MONEY_POCKET_TO_POCKET',
);
