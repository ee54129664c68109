import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ContactInfo } from '@/components/onboarding/banking/BankingContactInfoStep';
import { useLoadingAwareBooleanFlag } from '@/core/flags/booleanFlags';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import { useUpdateContactInfo } from '@/domain/onboarding/banking/useUpdateContactInfo';
import type { OnboardBankingRoutes } from '../../routes';

/** Gives what the button does: it saves how the applicant is reached, and goes on to who they are. */
export function useContactInfoStep() {
  const navigation = useNavigation<NavigationProp<OnboardBankingRoutes>>();
  const dispatch = useAppDispatch();
  const getApplication = useLazySelector(selectApplication);
  const updateContactInfo = useUpdateContactInfo();
  const getIsIntroduced = useLoadingAwareBooleanFlag(
    'banking-onboarding-verify-identity-interstitial-enabled',
  );

  return async (contact: ContactInfo) => {
    try {
      await updateContactInfo({ ...contact, application: getApplication() });
      navigation.navigate(
        getIsIntroduced() ? 'OnboardBankingIdentityInterstitial' : 'OnboardBankingIdentity',
      );
    } catch (err) {
      logger.error('Update contact info failed', { err });
      dispatch(showErrorModal());
    }
  };
}
