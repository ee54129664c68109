import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import type { Names } from '@/components/onboarding/NameFields';
import { logger, logWithApplication } from '@/domain/onboarding/banking/applicationRules';
import { useCreateBankingApplicationIfNeeded } from '@/domain/onboarding/banking/useBankingApplication';
import { useUpdateNameIfNeeded } from '@/domain/onboarding/banking/useUpdateNameIfNeeded';
import { useAwaitQuickDecision } from '@/domain/onboarding/decisions';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';
import { useTemporaryPartnerFlow } from './useTemporaryPartnerFlow';

/**
 * Gives a function that begins the application of whoever has just signed in, or goes on with it. The
 * sign-in tells them of a failure, and lets them try again with the code they have given.
 */
export function useBeginApplication() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { exitAuthForOnboarding } = useAuthForOnboardingContext();
  const createIfNeeded = useCreateBankingApplicationIfNeeded();
  const updateName = useUpdateNameIfNeeded();
  const awaitDecision = useAwaitQuickDecision();
  const openNextScreen = useOnboardBankingNavigation();
  const leavePartner = useTemporaryPartnerFlow();

  return async (names: Names) => {
    try {
      const begun = await createIfNeeded();
      logWithApplication(begun);
      logger.info('User created/resumed application successfully');
      const { application, profileUser } = await updateName({ ...names, application: begun });
      logger.info('User updated name successfully');
      if (application?.referral_context) {
        await leavePartner({ ...names, application, profileUser });
        return;
      }
      // Whoever has reloaded the page while it was decided hears of that.
      await openNextScreen({ application: application && (await awaitDecision(application)) });
      exitAuthForOnboarding(navigation);
    } catch (err) {
      logger.error('Create application and update name failed', { err });
      throw err;
    }
  };
}
