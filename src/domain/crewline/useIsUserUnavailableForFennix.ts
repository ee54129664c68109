import type { AdvancingEligibilityStatus } from './endpoints';
import { vantuCrewlineFennixApi } from './fennixApi';

const UNAVAILABLE: readonly AdvancingEligibilityStatus[] = [
  'UNAVAILABLE_INSUFFICIENT_ADVANCE_AMOUNT',
  'UNAVAILABLE_NO_ADVANCES_REMAINING',
  'UNAVAILABLE_NETPAY_LESS_THAN_MINIMUM',
];

export const isUnavailableForFennix = (status: AdvancingEligibilityStatus = 'UNDEFINED') =>
  UNAVAILABLE.includes(status);

/** Whether nothing of the pay is left to advance, as far as that is known. Asks for nothing itself. */
export function useIsUserUnavailableForFennix(): boolean {
  const { data } = vantuCrewlineFennixApi.endpoints.advanceEligibility.useQueryState();
  return isUnavailableForFennix(data?.advancingEligibilityStatus);
}
