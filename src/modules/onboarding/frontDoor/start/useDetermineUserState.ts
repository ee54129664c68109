import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { clearApplication } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useLazyGetApplicationQuery } from '@/domain/onboarding/applicationsApi';
import {
  selectDetermineStateData,
  shouldLoadExistingApplication,
  useDetermineStateFlags,
} from '@/domain/onboarding/nextScreen/determineState';
import type { DetermineStateData } from '@/domain/onboarding/nextScreen/determineStateData';
import { determineUserState } from '@/domain/onboarding/nextScreen/determineUserState';
import { replaceByOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { useLazyGetOnboardingWhoAmIQuery } from '@/domain/onboarding/whoAmIApi';

const logger = baseLogger.extend('Determine state');

/** Gives a function that leads the customer to where they left, or to where people like them begin. */
export function useDetermineUserState() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();
  const readUserState = useReadUserState();

  return async () => {
    const data = await readUserState();
    try {
      replaceByOnboardingRoute(navigation, determineUserState(data));
    } catch (error) {
      logger.error('Determine User State Error', { e: error });
      popStackAndReturnToWelcomePage(navigation);
      dispatch(showErrorModal());
    }
  };
}

function useReadUserState() {
  const dispatch = useAppDispatch();
  const flags = useDetermineStateFlags();
  const getUserId = useLazySelector(selectUserId);
  const getOnboarding = useLazySelector(selectOnboardingState);
  const getData = useLazySelector(selectDetermineStateData);
  const [getWhoAmI] = useLazyGetOnboardingWhoAmIQuery();
  const [getApplication] = useLazyGetApplicationQuery();
  const getProfile = useLazyGetProfileUser();

  return async (): Promise<DetermineStateData> => {
    if (getOnboarding().application?.status === 'APPLICATION_EXPIRED') dispatch(clearApplication());
    const [whoAmI, profileUserOnboarding] = await Promise.all([
      getWhoAmI({ user_id: getUserId() }).unwrap(),
      getProfile(),
    ]);
    const { application: held, partner, partnerChannel, posLoanId } = getOnboarding();
    const application_id = whoAmI.products?.demand_deposit_accounts?.application_id ?? '';
    const application = shouldLoadExistingApplication({ application: held, whoAmI, partner })
      ? await getApplication({ application_id }).unwrap()
      : held;
    return {
      ...getData(),
      whoAmI,
      application,
      profileUserOnboarding,
      partner,
      partnerChannel,
      posLoanId,
      ...flags,
    };
  };
}
