import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ContactInfo } from '@/components/onboarding/banking/BankingContactInfoStep';
import { useLoadingAwareBooleanFlag } from '@/core/flags/booleanFlags';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import { useUpdateContactInfo } from '@/domain/onboarding/banking/useUpdateContactInfo';
import { useTellStepFailure } from '@/domain/onboarding/useTellStepFailure';
import type { OnboardBankingRoutes } from '../../routes';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';

/** Gives what the button does: it saves how the applicant is reached, and goes on to who they are. */
export function useContactInfoStep() {
  const navigation = useNavigation<NavigationProp<OnboardBankingRoutes>>();
  const openNextScreen = useOnboardBankingNavigation();
  const tellFailure = useTellStepFailure((application) => openNextScreen({ application }));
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
      await tellFailure(err);
    }
  };
}
