/*
 * Shows a loading screen while the account's permissions are fetched, then moves on to the screen
 * that the link stands for. The hook gathers the path and the account's state,
 * handleVantuToVantuLink chooses the target from them, and the navigation carries it out. If the
 * permissions fail to load, the screen offers a retry instead.
 */
import { StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useAppSelector } from '@/core/store/hooks';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import {
  selectFeatureBankingDownStateAvailabilityEnabled,
  selectFeatureShowBankingVantuToVantuExperimentalFlow,
  selectUserEnabledForVantuToVantuSend,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectBankingUserIsVantuToVantuOnboardingCompleted } from '@/domain/bankingUser/bankingUserSelectors';
import { useBankingPermissions } from '@/domain/bankingUser/useBankingPermissions';
import { handleVantuToVantuLink } from './handleVantuToVantuLink';

/** Where every link for paying people arrives. */
export function VantuToVantuLinkScreen() {
  const { hasFailed, retry } = useVantuToVantuLink();
  return <ScreenLoading hasFailed={hasFailed} onRetry={retry} />;
}

/**
 * Home lies in nested navigators, so the tab and its inner screen are both named.
 */
const GO_HOME = StackActions.popTo('Landing', { screen: 'HomeTab', params: { screen: 'Balance' } });

/** Waits until the account is known, and then puts the link's screen in the place of this one. */
function useVantuToVantuLink() {
  const navigation = useNavigation();
  const { path = '' } = useRoute();
  const { isKnown, hasFailed, retry } = useBankingPermissions();
  const options = {
    path,
    isDownstateEnabled: useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled),
    bankingFlagsAvailability: useBankingFeaturesAvailability().flags,
    isVantuToVantuEnabled: useAppSelector(selectUserEnabledForVantuToVantuSend),
    isVantuToVantuOnboardingCompleted: useAppSelector(
      selectBankingUserIsVantuToVantuOnboardingCompleted,
    ),
    isVantuToVantuExperimentalFlowEnabled: useAppSelector(
      selectFeatureShowBankingVantuToVantuExperimentalFlow,
    ),
  };

  // Focus is required too, so that this screen doesn't navigate while another one covers it.
  useLeadOn(useIsFocused() && isKnown, () => {
    const { name, params } = handleVantuToVantuLink(options);
    // Replacing takes this screen off the stack, so going back from the target doesn't land here
    // and follow the link again.
    navigation.dispatch(name === 'Balance' ? GO_HOME : StackActions.replace(name, params));
  });

  return { hasFailed, retry };
}
