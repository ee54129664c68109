import { useState } from 'react';
import { BankingWelcomePage } from '@/components/onboarding/banking/BankingWelcomePage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { withholdComparison } from '@/domain/crossSell/comparisonMarker';
import { useCreateBankingApplicationIfNeeded } from '@/domain/onboarding/banking/useBankingApplication';
import { logger } from '../logger';
import { useInAppOnboardBankingNavigation } from '../stack/useInAppOnboardBankingNavigation';
import { TEST_IDS } from '../testIds';

/** Begins the application, or goes on with it where the customer left. */
export function InAppOnboardBankingInterstitialScreen() {
  const [isLoading, setIsLoading] = useState(false);
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const beginApplication = useCreateBankingApplicationIfNeeded();
  const openNextScreen = useInAppOnboardBankingNavigation();

  const start = async () => {
    setIsLoading(true);
    withholdComparison(userId);
    try {
      await openNextScreen({ application: await beginApplication() });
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
