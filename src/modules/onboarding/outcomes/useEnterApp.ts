import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { getSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { isAccountReady, needsPasscodeSet } from '@/domain/onboarding/scopeRules';
import { exitFromInAppCrossSell } from '@/domain/onboarding/useExitOnboarding';

interface Options {
  /** What the application has opened. */
  product: EnrollmentKey;
  /** Names the way in the log. */
  flow: 'organic' | 'retail' | 'desk';
  onEntered?: () => void;
}

/**
 * The way from an account that has just been opened into the app. It waits for the product, without
 * which the passcode would lead back to an account that isn't finished.
 */
export function useEnterApp({ product, flow, onEntered }: Options) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { signIn, isSessionActive } = useSessionManager();
  const logger = LOGGERS[flow];
  const awaitProduct = usePollForEnrollment({ enrollment: product, logger });
  const [isEntering, setIsEntering] = useState(false);
  useLoader({ isLoading: isEntering, variant: 'translucent' });

  const goOn = async (session: Session) => {
    if (isSessionActive) exitFromInAppCrossSell(navigation);
    else if (session.passcodeUserEmail) navigation.navigate('LoginWithPasscode');
    else if (isAccountReady(session)) await signIn();
    else if (needsPasscodeSet(session)) navigation.navigate('SetPasscode');
    else {
      logger.error(`Unexpected session state in the ${flow} approval terminal screen`, {
        enrollments: session.enrollments,
        scope: session.token.scope,
      });
      throw new Error('Unexpected session state');
    }
  };
  const enterApp = async () => {
    setIsEntering(true);
    try {
      await requireSession();
      await awaitProduct();
      // The wait has renewed it.
      await goOn(await requireSession());
      onEntered?.();
    } catch (error) {
      logger.error(`failed to get next route for ${flow}`, { error });
      dispatch(showErrorModal());
    } finally {
      setIsEntering(false);
    }
  };
  return { enterApp, isEntering };
}

const LOGGERS = {
  organic: new EnhancedLogger({ namespace: 'ApplicationApproved', teamTag: 'DOR' }),
  retail: new EnhancedLogger({ namespace: 'ApplicationApprovedRetail', teamTag: 'DOR' }),
  desk: new EnhancedLogger({ namespace: 'ApplicationApprovedDesk', teamTag: 'DOR' }),
};

async function requireSession(): Promise<Session> {
  const session = await getSession();
  if (!session) throw new Error('Session not found');
  return session;
}
