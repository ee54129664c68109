import type { BankingFlagsAvailability } from '@/domain/banking/availability/getBankingFeatureFlagsAvailability';
import {
  isBankingFeatureBreakingCodeError,
  isBankingFeatureUserAgeRestriction,
  isBankingFeatureUserPhoneNumberMissing,
  isBankingFeatureVendorServiceOutage,
} from '@/domain/banking/availability/statusPredicates';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { statusesOfItem } from './itemFlags';

type Situation = {
  /** Whether features may be out of service one by one for this customer. */
  isBankingDownStateEnabled?: boolean;
  id: CashControlItemId;
  bankingFlagsAvailability: BankingFlagsAvailability;
};

/** Only for items of one feature: the others go on with what is left of them. */
export function shouldShowFeatureOfflineDialog(situation: Situation): boolean {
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
  ({ isBankingDownStateEnabled = true, id, bankingFlagsAvailability }: Situation): boolean =>
    isBankingDownStateEnabled &&
    id === 'global-transfer-item' &&
    test(bankingFlagsAvailability.GLOBAL_TRANSFER);

export const shouldShowUserAgeRestrictionDialog = makeShouldShowGlobalTransferDialog(
  isBankingFeatureUserAgeRestriction,
);
export const shouldShowUserPhoneNumberMissingDialog = makeShouldShowGlobalTransferDialog(
  isBankingFeatureUserPhoneNumberMissing,
);
