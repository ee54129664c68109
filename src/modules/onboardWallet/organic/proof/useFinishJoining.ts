import { useState } from 'react';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { selectTamloEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useLazySelector } from '@/core/store/hooks';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { stopCompletionTimer } from '@/domain/onboarding/wallet/completionTimers';
import { useClaimReferral } from '@/domain/onboarding/wallet/useReferral';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import { isWeb } from '@/platform/os';

/**
 * Leads on from the last proof, once the wallet is there: into the app, or back to the partner that sent
 * the customer. What was proven stays so; a failure only asks for another try of the way on.
 */
export function useFinishJoining({ isExistingUser = false } = {}) {
  const replaceScreen = useReplaceScreen();
  const { signIn } = useSessionManager();
  const { claimReferralIfUninitialized } = useClaimReferral();
  const awaitWallet = usePollForEnrollment({ enrollment: PRODUCT_TYPES.TAMLO, logger });
  const getEntryPoint = useLazySelector(selectTamloEntryPoint);
  const getIsCrewline = useLazySelector(selectTamloEcomCREWLINECrossSellMode);
  const [state, setState] = useState<'open' | 'finishing' | 'failed'>('open');

  const goOn = async () => {
    const isInCheckout = getEntryPoint() === 'ecom';
    if (!isInCheckout && !isExistingUser && isWeb()) {
      // The app itself is for phones.
      replaceScreen('OnboardingTamloWebApplicationApprovedScreen');
      return;
    }
    await awaitWallet();
    if (!isInCheckout) return signIn();
    if (!isExistingUser) stopCompletionTimer('passcode');
    if (getIsCrewline()) {
      if (!isExistingUser) await claimReferralIfUninitialized();
      replaceScreen('CrewlineUserScreen', { isExistingUser });
      return;
    }
    await claimReferralIfUninitialized();
    if (isExistingUser) return signIn();
    replaceScreen('WalletDetermineOnboardedUserState');
  };

  /** As operators know the failure of each way. */
  const failureText = () => {
    if (isExistingUser) return 'Encountered an unexpected error';
    return getEntryPoint() === 'ecom'
      ? 'Poll for enrollment failed.'
      : 'Poll for enrollment or sign in failed.';
  };

  const finish = async () => {
    setState('finishing');
    try {
      await goOn();
      setState('open');
    } catch (error) {
      logger.error(failureText(), { error });
      setState('failed');
    }
  };
  return { finish, isFinishing: state === 'finishing', hasFailed: state === 'failed' };
}
