/*
 * Creates the application for the stored partner and navigates to the route that its state calls
 * for. The application must have come back before its id can be kept and its state determined, so
 * the steps can't be swapped.
 */
import { useNavigation } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanInStoreFlow, Partner } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { determineState } from '@/domain/onboarding/nextScreen/determineState';
import { driverInTab } from '@/domain/onboarding/nextScreen/determineUserState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useHandleStartPartnerApplication } from '@/domain/onboarding/useHandleStartPartnerApplication';

const logger = baseLogger.extend('Partner onboarding');

/** Gives a function that starts the application for the partner at hand, and goes on from there. */
export function useStartPartnerApplication() {
  const navigation = useNavigation();
  const partner = useAppSelector(selectPartner);
  const { handleStartPartnerApplication } = useHandleStartPartnerApplication();

  const start = async () => {
    // The guard throws inside the try, so a missing partner is logged and passed on just like a
    // failed request.
    try {
      // A loan at a till is started by the shop.
      if (!partner || isPosLoanInStoreFlow(partner)) throw new Error('No partner to start by');
      const application = await handleStartPartnerApplication(partner);
      // Kept before the next route is worked out, and for this partner alone.
      if (partner === Partner.GROVANE_TESSEL) driverInTab.keep(application.application_id);
      openOnboardingRoute(navigation, determineState({ application, partner }));
    } catch (error) {
      logger.error('Failed to start partner application', { error });
      // Thrown again because the waiting page runs start as its task; swallowed here, a failed
      // start would look like a finished one.
      throw error;
    }
  };
  return { partner, start };
}
