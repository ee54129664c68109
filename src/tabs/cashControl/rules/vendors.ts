import type { BankingAvailabilityFlagKey } from '@/domain/banking/availability/availabilityFlags';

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
  if (id === 'DIRECT_DEPOSIT') return isUsingPinwheel ? 'Pinwheel' : 'Atomic';
  return VENDORS.get(id);
}
