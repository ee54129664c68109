/*
 * Lets a newcomer set a passcode, then waits for the TAMLO enrollment and ends the sign-up. An
 * opaque loader covers the page from the moment the passcode is set until useEndSignUp's function
 * settles.
 */
import { useState } from 'react';
import { ApplicationTitle } from '@/components/onboarding/ApplicationTitle';
import { SetPasscodeInOnboardingBaseScreen } from '@/components/onboarding/auth/SetPasscodeInOnboardingBaseScreen';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useEndSignUp } from '@/domain/onboarding/useEndSignUp';

/**
 * useBeginApplication logs under the same namespace, so the message is what tells their entries
 * apart.
 */
const logger = new EnhancedLogger({
  namespace: 'Credit Card Onboarding Determine Initial',
  teamTag: 'CRCD',
});

/** The passcode of someone new. The app they get to with it is the wallet's. */
export function CreditCardOnboardingSetPasscodeScreen() {
  const awaitWallet = usePollForEnrollment({ enrollment: PRODUCT_TYPES.TAMLO, logger });
  const enterApp = useEndSignUp();
  const [isEntering, setIsEntering] = useState(false);
  useLoader({ isLoading: isEntering, variant: 'opaque' });

  const finish = async () => {
    setIsEntering(true);
    // A failed poll is logged and goes no further, so enterApp still runs without the enrollment.
    await awaitWallet().catch((error: unknown) =>
      logger.error('Error polling for enrollment', { error }),
    );
    // A rejection here does reach the base screen, after the loader has been turned off.
    await enterApp().finally(() => setIsEntering(false));
  };
  return (
    <SetPasscodeInOnboardingBaseScreen
      onSetPasscodeSuccess={finish}
      HeaderTitle={ApplicationTitle}
      testIDBase="credit-card-onboarding"
    />
  );
}
