import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ApplicationTitle } from '@/components/onboarding/ApplicationTitle';
import { SetPasscodeInOnboardingBaseScreen } from '@/components/onboarding/auth/SetPasscodeInOnboardingBaseScreen';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useSessionManager } from '@/core/signIn/SessionManager';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { logger } from '../logger';
import { useInAppExitOnboarding } from '../stack/useInAppExitOnboarding';

type Props = NativeStackScreenProps<InAppOnboardBankingRoutes, 'InAppOnboardBankingSetPasscode'>;

/** For customers who have got by without a passcode so far. */
export function InAppOnboardBankingSetPasscodeScreen({ route }: Props) {
  const { skipPollBankingEnrollment = false } = route.params ?? {};
  const { signIn } = useSessionManager();
  const awaitAccount = usePollForEnrollment({
    enrollment: PRODUCT_TYPES.VANTU_BANKING,
    logger,
  });
  const exit = useInAppExitOnboarding();
  return (
    <SetPasscodeInOnboardingBaseScreen
      onSetPasscodeSuccess={async () => {
        if (!skipPollBankingEnrollment) await awaitAccount();
        await signIn();
        exit();
      }}
      HeaderTitle={ApplicationTitle}
      testIDBase="onboard-banking"
    />
  );
}
