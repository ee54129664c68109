import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { sendEvent } from '@/core/links/sendEvent';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { selectApplicationStatus } from '@/core/onboarding/onboardingSelectors';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { mapApplicationStatusToExitEvent } from '@/domain/onboarding/useExitOnboarding';

/** The account's own page, with home below it. */
const BANKING_LANDING = {
  name: 'Landing',
  params: { screen: 'HomeTab', params: { screen: 'Banking', initial: false } },
};

/** Gives the way out of the application: to the account, or home for whoever has none. */
export function useInAppExitOnboarding() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const getStatus = useLazySelector(selectApplicationStatus);
  const getHasAccount = useLazySelector(selectIsBankingActiveUser);

  return (): void => {
    const exitEvent = mapApplicationStatusToExitEvent(getStatus());
    dispatch(clearOnboardingState());
    sendEvent({ type: exitEvent });
    void track('ExitOnboarding', { ApplicationStatus: exitEvent });
    landOn(navigation, getHasAccount() ? BANKING_LANDING : HOME_LANDING);
  };
}
