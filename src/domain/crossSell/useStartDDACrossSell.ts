import { useNavigation } from '@react-navigation/native';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSelectors';
import {
  setDDACrossSellApplication,
  updateApplicationId,
  updateDDACrossSellEntryPoint,
  updateTotalSteps,
} from '@/core/onboarding/onboardingSlice';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  canGoOnWith,
  useGetDDAApplication,
  useStartBankingApplication,
} from '@/domain/onboarding/banking/useBankingApplication';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { isUnderWay } from './decisionRoutes';
import { useShowCrossSellOutcome } from './outcomes';

/** How many steps the application shows: the first one, and one after a denial. */
const TOTAL_STEPS = 3;
export const REAPPLY_FLOW_TOTAL_STEPS = 4;

/**
 * Gives a function that begins the application for a checking account, or goes on with the customer's.
 * One that is with the bank shows how it stands, and isn't sent again.
 */
export function useStartDDACrossSell() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const getEntryPoint = useLazySelector(selectDDACrossSellEntryPoint);
  const getUserId = useLazySelector(selectUserId);
  const getProfile = useLazyGetProfileUser();
  const findApplication = useGetDDAApplication();
  const startApplication = useStartBankingApplication();
  const showOutcome = useShowCrossSellOutcome();

  const openForm = async (found: OnboardingApplication | undefined) => {
    const isReapply = found?.status === ApplicationStatus.Denied;
    const canGoOn = found && canGoOnWith(found, { allowReapply: true });
    const { application_id } = canGoOn ? found : await startApplication();
    dispatch(updateApplicationId(application_id));
    dispatch(setDDACrossSellApplication({ forApplicationId: application_id, isReapply }));
    dispatch(updateTotalSteps(isReapply ? REAPPLY_FLOW_TOTAL_STEPS : TOTAL_STEPS));
    const screen = isReapply ? 'CrossSellBankingName' : 'CrossSellBankingAddressReview';
    navigation.navigate('CrossSell', { screen });
  };

  return async (): Promise<void> => {
    // Without one, the way out would take the customer for a newcomer.
    if (!getEntryPoint()) dispatch(updateDDACrossSellEntryPoint({ trigger: 'TAMLO_DEFAULT' }));
    const [profile, found] = await Promise.all([
      getProfile(),
      findApplication({ userId: getUserId() }),
    ]);
    const isKnown = profile.pii_update_status === ProfilePIIUpdateStatus.RESTRICTED;
    if (found && isUnderWay(found)) {
      await showOutcome(found, isKnown ? 'known customer' : 'full');
    } else if (isKnown) {
      navigation.navigate('CrossSell', { screen: 'CrossSellBankingMailingAddress' });
    } else {
      await openForm(found);
    }
  };
}
