import { exhaustiveMatchingGuard } from '@/core/errors/exhaustiveMatchingGuard';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import type {
  BankingAvailabilityFlagKey,
  BankingFlagsAvailability,
} from '@/domain/banking/availability/availabilityFlags';
import {
  type BankingFeatureStatus,
  isBankingFeatureAvailable,
  isBankingFeatureBreakingCodeError,
  isBankingFeatureInRestrictedStatus,
  isBankingFeatureUndiscoverable,
  isBankingFeatureUserAgeRestriction,
  isBankingFeatureUserPhoneNumberMissing,
  isBankingFeatureVendorServiceOutage,
  isRecurringTransferFeatureAvailable,
} from '@/domain/banking/availability/availabilityStatuses';
import { selectFeatureBankingDownStateAvailabilityEnabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  CASH_CONTROL_IDS,
  CASH_CONTROL_IDS_BLOCKED_EXCLUDE_LIST,
  type CashControlItemId,
} from '@/domain/cashControl/cashControlIds';

type Flags = BankingFlagsAvailability;

/** The features of the checking account that an item stands for; the others are always in service. */
const ITEM_FLAGS = new Map<CashControlItemId, BankingAvailabilityFlagKey[]>([
  ['add-money', ['ADD_MONEY_ACH_IN', 'ADD_MONEY_DEBIT_AFT']],
  ['transfer-money', ['MOVE_MONEY_ACH_OUT', 'MOVE_MONEY_DEBIT_OCT', 'MOVE_MONEY_POCKET_TO_POCKET']],
  ['barcode-deposit-cash', ['BARCODE_CASH_IN']],
  ['rdc-deposit-check', ['RDC']],
  ['barcode-withdraw-cash', ['BARCODE_CASH_OUT']],
  ['mail-a-check', ['MAIL_A_CHECK']],
  ['bill-pay', ['BILL_PAY']],
  ['global-transfer-item', ['GLOBAL_TRANSFER']],
  ['vantu-to-vantu-transfer', ['VANTU_TO_VANTU']],
  ['direct-deposit', ['DIRECT_DEPOSIT']],
  ['recurring-transfers', ['RECURRING_TRANSFERS']],
]);

export const flagsOfItem = (id: CashControlItemId): BankingAvailabilityFlagKey[] =>
  ITEM_FLAGS.get(id) ?? [];

/** The statuses of an item's features; none for an item that is always in service. */
export const statusesOfItem = (
  id: CashControlItemId,
  flags: Flags,
): (BankingFeatureStatus | undefined)[] => flagsOfItem(id).map((key) => flags[key]);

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

/** Tells which items are out of use: by themselves, or with all that moves money. */
export function useIsCashControlItemBlocked(flags: Flags) {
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

type BlockedSituation = {
  id: CashControlItemId;
  isBankingFeatureAvailable: boolean;
  isDownstateEnabled: boolean;
  /** The emergency switch that stops all moving of money. */
  isMoneyMovementUIFeaturesBlocked: boolean;
};

/** Whether an item looks, and is, out of use. */
export function getCashControlItemBlockedState(situation: BlockedSituation) {
  const { id, isBankingFeatureAvailable, ...switches } = situation;
  if (!CASH_CONTROL_IDS.includes(id)) exhaustiveMatchingGuard(id as never);
  const isStopped =
    switches.isMoneyMovementUIFeaturesBlocked &&
    !CASH_CONTROL_IDS_BLOCKED_EXCLUDE_LIST.includes(id);
  const isBlocked = isStopped || !isBankingFeatureAvailable;
  return { styleBlocked: isBlocked, pressBlocked: isBlocked, ...switches };
}

type DialogSituation = {
  /** Whether features may be out of service one by one for this customer. */
  isBankingDownStateEnabled?: boolean;
  id: CashControlItemId;
  bankingFlagsAvailability: Flags;
};

/** Only for items of one feature: the others go on with what is left of them. */
export function shouldShowFeatureOfflineDialog(situation: DialogSituation): boolean {
  const { isBankingDownStateEnabled = false, id, bankingFlagsAvailability } = situation;
  const [status, ...others] = statusesOfItem(id, bankingFlagsAvailability);
  return (
    isBankingDownStateEnabled &&
    others.length === 0 &&
    (isBankingFeatureVendorServiceOutage(status) || isBankingFeatureBreakingCodeError(status))
  );
}

/** What global transfers ask of the customer. */
const makeShouldShowGlobalTransferDialog =
  (test: typeof isBankingFeatureUserAgeRestriction) =>
  ({ isBankingDownStateEnabled = true, id, bankingFlagsAvailability }: DialogSituation): boolean =>
    isBankingDownStateEnabled &&
    id === 'global-transfer-item' &&
    test(bankingFlagsAvailability.GLOBAL_TRANSFER);

export const shouldShowUserAgeRestrictionDialog = makeShouldShowGlobalTransferDialog(
  isBankingFeatureUserAgeRestriction,
);

export const shouldShowUserPhoneNumberMissingDialog = makeShouldShowGlobalTransferDialog(
  isBankingFeatureUserPhoneNumberMissing,
);
