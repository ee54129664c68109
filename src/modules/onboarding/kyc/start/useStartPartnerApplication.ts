import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanInStoreFlow, type Partner } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { determineState } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useHandleStartPartnerApplication } from '@/domain/onboarding/useHandleStartPartnerApplication';

const logger = baseLogger.extend('Partner onboarding');

/** Starts the application for the partner at hand, and goes on from there. */
export function useStartPartnerApplication() {
  const navigation = useNavigation();
  const partner = useAppSelector(selectPartner);
  const { handleStartPartnerApplication } = useHandleStartPartnerApplication();
  const [hasFailed, setHasFailed] = useState(false);

  const start = async (by: Partner) => {
    setHasFailed(false);
    try {
      const application = await handleStartPartnerApplication(by);
      openOnboardingRoute(navigation, determineState({ application, partner: by }));
    } catch (error) {
      logger.error('Failed to start partner application', { error });
      setHasFailed(true);
    }
  };
  const latestStart = useLatestRef(start);
  useEffect(() => {
    // A loan at a till is started by the shop.
    if (partner && !isPosLoanInStoreFlow(partner)) void latestStart.current(partner);
  }, [partner, latestStart]);

  return { partner, hasFailed, retry: () => partner && void start(partner) };
}
