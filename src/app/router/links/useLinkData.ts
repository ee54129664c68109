import { useContext } from 'react';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectEnrollments,
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
} from '@/core/enrollments/enrollmentSelectors';
import { FeatureFlagContext } from '@/core/flags/FeatureFlagProvider';
import { useLazyGetLDFlag } from '@/core/flags/useLDFlag';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import {
  selectFeatureBankingDownStateAvailabilityEnabled,
  selectFeatureShowNewCheckDepositExperience,
  selectFeatureShowNewTransfersExperience,
  selectFeatureUserCanSendGlobalTransfer,
  selectIsRdcFeatureAvailable,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserIsGlobalTransferOnboardingCompleted,
  selectIsBankingLiteUser,
} from '@/domain/bankingUser/bankingUserSelectors';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';
import type { DeepLinkFlags, LinkDependencies, LinkUserData } from '@/domain/links/LinkContext';
import { useGetLoansOverviewQuery } from '@/domain/payLater/payLaterApi';
import { useUserCampaigns } from '@/domain/points/pointsApi';
import { isSameScreen, selectSupportChatFirstScreen } from '@/domain/supportChat/firstScreen';
import { isWeb } from '@/platform/os';

type LinkData = {
  dependencies: LinkDependencies;
  userData: LinkUserData;
  /** Some of it can't be read, and nothing more is on the way. */
  hasFailed: boolean;
};

/**
 * What links of signed-in customers are checked against. Most of it is loaded for home anyway; the
 * rest is asked for while a link waits. A product that the customer lacks has nothing to wait for.
 */
export function useLinkData({ isWanted }: { isWanted: boolean }): LinkData {
  const userId = useAppSelector(selectUserId);
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const isBankingUser = useAppSelector(selectIsBankingActiveUser);
  const areProductsKnown = useAppSelector((state) => selectEnrollments(state) !== undefined);
  const skipBanking = !isWanted || !userId || !isBankingUser;

  const loans = useGetLoansOverviewQuery({ accountId }, { skip: !isWanted || !accountId });
  const pockets = useGetBankingPocketsQuery({ userId }, { skip: skipBanking });
  const bankingUser = useBankingUserQuery({ skip: !isWanted });
  const features = useGetUserUserIdFeaturesQuery({ userId }, { skip: skipBanking });
  const campaigns = useUserCampaigns({ skip: !isWanted });

  const queries = [loans, pockets, bankingUser, features];
  const isBankingUserFeaturesReady =
    isWanted && (!isBankingUser || (!!bankingUser.currentData && !!features.currentData));
  return {
    hasFailed:
      isWanted &&
      queries.some(({ isError, currentData }) => isError && !currentData) &&
      !queries.some(({ isFetching }) => isFetching),
    dependencies: {
      isPayLaterLoansReady: isWanted && (!accountId || !!loans.currentData),
      // Without campaigns there is nothing to earn, but their links still lead somewhere.
      isPointsReady: isWanted && !campaigns.isLoading,
      isRewardsReady: isBankingUserFeaturesReady,
      isRewardsEligible: isBankingUser,
      isBankingUserFeaturesReady,
      isBankingPocketsReady: isWanted && (!isBankingUser || !!pockets.currentData),
    },
    userData: {
      allPayLaterLoans: loans.currentData?.loans,
      pockets: pockets.currentData ?? [],
      hasCreditCard: useAppSelector(selectIsCreditCardUser),
      isBankingUser,
      lacksChecking: areProductsKnown && !isBankingUser,
      isBankingLite: useAppSelector(selectIsBankingLiteUser),
      supportChat: useAppSelector(selectSupportChatFirstScreen, isSameScreen),
      banking: {
        isDownstateEnabled: useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled),
        bankingFlagsAvailability: useBankingFeaturesAvailability({ skip: !isWanted }).flags,
        isNewTransferExperienceEnabled: useAppSelector(selectFeatureShowNewTransfersExperience),
        isGlobalTransferEnabled: useAppSelector(selectFeatureUserCanSendGlobalTransfer),
        isGlobalTransferOnboardingCompleted: useAppSelector(
          selectBankingUserIsGlobalTransferOnboardingCompleted,
        ),
        isRdcEnabled: useAppSelector(selectIsRdcFeatureAvailable),
        isNewCheckDepositExperienceEnabled: useAppSelector(
          selectFeatureShowNewCheckDepositExperience,
        ),
        isWebBuild: isWeb(),
      },
    },
  };
}

export function useDeepLinkFlags(): DeepLinkFlags {
  return {
    getOnboardingV2Enabled: useLazyGetLDFlag('onboarding-front-door-v2', false),
    getFrontDoorEnabled: useLazyGetLDFlag('onboarding-fe-front-door-enabled', false),
    getEcomV2Enabled: useLazyGetLDFlag('wallet-ecomm-onboarding-v2-enabled', false),
    getGrovaneShopperV2Enabled: useLazyGetLDFlag('onboarding-grovane-shopper-v2', false),
    isLDFlagsInitialized: useContext(FeatureFlagContext).ldFlagsInitialized,
  };
}
