import { StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import {
  selectFeatureBankingDownStateAvailabilityEnabled,
  selectFeatureShowBankingVantuToVantuExperimentalFlow,
  selectUserEnabledForVantuToVantuSend,
} from '@/core/bankingUser/bankingFeatureSelectors';
import { selectBankingUserIsVantuToVantuOnboardingCompleted } from '@/core/bankingUser/bankingUserSelectors';
import {
  useGetBankingUsersUserIdQuery,
  useGetUserUserIdFeaturesQuery,
} from '@/core/bankingUser/bankingUsersApi';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { handleVantuToVantuLink } from './handleVantuToVantuLink';

/** Where every link for paying people arrives. */
export function VantuToVantuLinkScreen() {
  const { hasFailed, retry } = useVantuToVantuLink();
  return <ScreenLoading hasFailed={hasFailed} onRetry={retry} />;
}

const GO_HOME = StackActions.popTo('Landing', { screen: 'HomeTab', params: { screen: 'Balance' } });

/** Waits until the account is known, and then puts the link's screen in the place of this one. */
function useVantuToVantuLink() {
  const navigation = useNavigation();
  const { path = '' } = useRoute();
  const userId = useAppSelector(selectUserId);
  const skip = !useAppSelector(selectIsBankingActiveUser);
  const queries = [
    useGetBankingUsersUserIdQuery({ userId }, { skip }),
    useGetUserUserIdFeaturesQuery({ userId }, { skip }),
  ];
  const options = {
    path,
    isDownstateEnabled: useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled),
    bankingFlagsAvailability: useBankingFeaturesAvailability({ skip }).flags,
    isVantuToVantuEnabled: useAppSelector(selectUserEnabledForVantuToVantuSend),
    isVantuToVantuOnboardingCompleted: useAppSelector(
      selectBankingUserIsVantuToVantuOnboardingCompleted,
    ),
    isVantuToVantuExperimentalFlowEnabled: useAppSelector(
      selectFeatureShowBankingVantuToVantuExperimentalFlow,
    ),
  };

  const missing = skip ? [] : queries.filter(({ data }) => !data);
  const isDue = useIsFocused() && missing.length === 0;
  const follow = useEffectEvent(() => {
    const { name, params } = handleVantuToVantuLink(options);
    navigation.dispatch(name === 'Balance' ? GO_HOME : StackActions.replace(name, params));
  });
  useEffect(() => {
    if (isDue) follow();
  }, [isDue]);

  return {
    hasFailed: missing.some(({ isError, isFetching }) => isError && !isFetching),
    retry: () => {
      for (const query of missing) query.refetch();
    },
  };
}
