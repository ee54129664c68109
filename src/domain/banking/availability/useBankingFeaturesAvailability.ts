import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getBankingFeatureFlagsAvailability } from './availabilityFlags';

/**
 * Which features of the checking account are in service. Until the back end has said so, and when it
 * isn't asked, everything that every customer gets is.
 */
export function useBankingFeaturesAvailability({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetBankingUsersUserIdQuery({ userId }, { skip: skip || !userId });
  const isBlocked = useBooleanFlag('money-movement-ui-features-disabled');
  return {
    flags: getBankingFeatureFlagsAvailability((skip ? undefined : data?.features) ?? []),
    isBankingUserFeatureAvailabilityLoading: isLoading,
    isMoneyMovementUIFeaturesBlocked: isBlocked === true,
  };
}
