import { selectFeatureBankingDownStateAvailabilityEnabled } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/modules/banking/availability/statusPredicates';
import { useBankingFeaturesAvailability } from '@/modules/banking/availability/useBankingFeaturesAvailability';

/** From which accounts outside the customer may take money now. */
export function useTransferPermissions() {
  const hasDownState = useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled);
  const { flags } = useBankingFeaturesAvailability({ skip: !hasDownState });
  return {
    userCanTransferFromLinkedAccount:
      !hasDownState || isBankingFeatureAvailable(flags.ADD_MONEY_ACH_IN),
    userCanTransferFromDebitAccount:
      !hasDownState || isBankingFeatureAvailable(flags.ADD_MONEY_DEBIT_AFT),
  };
}
