import type { BankingAvailabilityFlagKey } from '@/domain/banking/availability/availabilityFlags';
import type { BankingFeatureStatus } from '@/domain/banking/availability/availabilityStatuses';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/getBankingFeatureFlagsAvailability';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';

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
  flags: BankingFlagsAvailability,
): (BankingFeatureStatus | undefined)[] => flagsOfItem(id).map((key) => flags[key]);
