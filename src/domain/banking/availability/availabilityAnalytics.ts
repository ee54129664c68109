/*
 * Translates an availability flag key into what analytics report: a feature name, and the outside
 * vendor behind the feature. Each answer comes from its own constant table, and direct deposit
 * alone also needs to know which provider is in use. Nothing is stored or changed between calls.
 */
import type { BankingAvailabilityFlagKey } from './availabilityFlags';

/** What analytics call the features of the checking account. */
const FEATURE_NAMES: Record<BankingAvailabilityFlagKey, string> = {
  ADD_MONEY_DEBIT_AFT: 'add-money-debit-aft',
  MOVE_MONEY_DEBIT_OCT: 'move-money-debit-oct',
  DIRECT_DEPOSIT: 'direct-deposit',
  BARCODE_CASH_OUT: 'barcode-cash-out',
  BILL_PAY: 'bill-pay',
  MOVE_MONEY_POCKET_TO_POCKET: 'move-money-pocket-to-pocket',
  RDC: 'rdc',
  MOVE_MONEY_ACH_OUT: 'move-money-ach-out',
  GLOBAL_TRANSFER: 'global-transfer',
  MAIL_A_CHECK: 'mail-a-check',
  VANTU_TO_VANTU: 'vantu-to-vantu',
  RECURRING_TRANSFERS: 'recurring-transfers',
  BARCODE_CASH_IN: 'barcode-cash-in',
  ADD_MONEY_ACH_IN: 'add-money-ach-in',
  REFER_A_FRIEND_V2: 'refer-a-friend-v2',
  VANTU_CREWLINE_FENNIX: 'vantu-crewline-fennix-deposit',
  DEBIT_AFT_APPLE_PAY: 'debit-aft-apple-pay',
  DEBIT_AFT_GOOGLE_PAY: 'debit-aft-google-pay',
  PAYMENT_SWITCHING: 'payment-switching',
  CONTACT_SYNC: 'contact-sync',
  CASH_ADVANCE: 'cash-advance',
};

/**
 * The Record type makes the compiler ask for a name for each new flag; undefined can only come
 * from a key that slipped past the types at run time.
 */
export const getAnalyticsFeatureNameByAvailabilityFlagKey = (
  key: BankingAvailabilityFlagKey,
): string | undefined => FEATURE_NAMES[key];

/**
 * A key without a row, such as BILL_PAY, yields undefined.
 */
const VENDORS = new Map<BankingAvailabilityFlagKey, string>([
  ['ADD_MONEY_ACH_IN', 'Plaid'],
  ['MOVE_MONEY_ACH_OUT', 'Plaid'],
  ['BARCODE_CASH_IN', 'InComm'],
  ['BARCODE_CASH_OUT', 'InComm'],
  ['RDC', 'MiSnap'],
  ['PAYMENT_SWITCHING', 'Knot'],
]);

/** The outside company whose service a feature needs, as analytics name it. */
export function getBankingVendorForFeatureByAvailabilityFlagKey({
  id,
  isUsingPinwheel,
}: {
  id: BankingAvailabilityFlagKey;
  isUsingPinwheel: boolean;
}): string | undefined {
  // Checked before the table because this vendor depends on isUsingPinwheel, which the other keys
  // ignore.
  if (id === 'DIRECT_DEPOSIT') return isUsingPinwheel ? 'Pinwheel' : 'Atomic';
  return VENDORS.get(id);
}
