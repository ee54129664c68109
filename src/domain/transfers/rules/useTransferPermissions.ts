import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import {
  selectFeatureBankingDownStateAvailabilityEnabled,
  selectIsDebitOCTFeatureAvailable,
  selectUserFeatures,
} from '@/domain/bankingUser/bankingFeatureSelectors';

/** Which ways to move money are open to the customer now. */
export function useTransferPermissions() {
  const hasDownState = useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled);
  const { flags } = useBankingFeaturesAvailability({ skip: !hasDownState });
  // What couldn't be read refuses nothing: the back end decides when the money is sent.
  const canPayCards = useAppSelector(
    (state) => !selectUserFeatures(state) || selectIsDebitOCTFeatureAvailable(state),
  );
  const isInService = (feature: keyof typeof flags) =>
    !hasDownState || isBankingFeatureAvailable(flags[feature]);
  return {
    userCanTransferFromLinkedAccount: isInService('ADD_MONEY_ACH_IN'),
    userCanTransferFromDebitAccount: isInService('ADD_MONEY_DEBIT_AFT'),
    userCanTransferToLinkedAccount: isInService('MOVE_MONEY_ACH_OUT'),
    userCanTransferToDebitAccount: canPayCards && isInService('MOVE_MONEY_DEBIT_OCT'),
    userCanTransferBetweenPockets: isInService('MOVE_MONEY_POCKET_TO_POCKET'),
    userCanRepeatTransfers: isInService('RECURRING_TRANSFERS'),
  };
}
