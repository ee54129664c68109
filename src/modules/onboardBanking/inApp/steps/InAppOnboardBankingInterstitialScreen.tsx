import { useState } from 'react';
import { BankingWelcomePage } from '@/components/onboarding/banking/BankingWelcomePage';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { withholdComparison } from '@/domain/crossSell/comparisonMarker';
import { useStartDDACrossSell } from '@/domain/crossSell/useStartDDACrossSell';
import { useCreateBankingApplicationIfNeeded } from '@/domain/onboarding/banking/useBankingApplication';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { logger } from '../logger';
import { useInAppOnboardBankingNavigation } from '../stack/useInAppOnboardBankingNavigation';
import { TEST_IDS } from '../testIds';

/**
 * Begins the application, or goes on with it where the customer left. Those whose identity is on file can't
 * change it, and aren't asked for it.
 */
export function InAppOnboardBankingInterstitialScreen() {
  const [isLoading, setIsLoading] = useState(false);
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const beginApplication = useCreateBankingApplicationIfNeeded();
  const openNextScreen = useInAppOnboardBankingNavigation();
  const getProfile = useLazyGetProfileUser();
  const startAsKnownCustomer = useStartDDACrossSell();

  const start = async () => {
    setIsLoading(true);
    withholdComparison(userId);
    try {
      const { pii_update_status } = await getProfile();
      if (pii_update_status === ProfilePIIUpdateStatus.RESTRICTED) await startAsKnownCustomer();
      else {
        // Most come because they were denied before.
        const application = await beginApplication({ allowReapply: true });
        await openNextScreen({ application });
      }
    } catch (error) {
      logger.error('The application can’t begin', { error });
      dispatch(showErrorModal());
    }
    setIsLoading(false);
  };
  return (
    <BankingWelcomePage
      analyticsKey="InAppOnboardBankingWelcomeNextButton"
      isLoading={isLoading}
      onContinue={start}
      testID={TEST_IDS.WELCOME_INTERSTITIAL}
    />
  );
}
