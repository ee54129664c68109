import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isDeadLinkApiError } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { hasScope, SCOPES } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
import { takeUpWaitingSession } from '@/core/session/heldSession';
import { refreshSessionWithPredicate } from '@/core/session/refreshSessionWithPredicate';
import { useAuthenticationCommandCompleteMagicLinkStepUpMutation } from '@/domain/authUser/authUserCommands';
import type { SignInRoutes } from '../routes';
import { useRouteByUserStatus } from '../useRouteByUserStatus';
import { useSignInNavigation } from '../useSignInNavigation';

const logger = baseLogger.extend('Magic Link');

type Props = NativeStackScreenProps<SignInRoutes, 'MagicLink'>;

/** Where the link of the e-mail leads. */
export function MagicLinkScreen({ route }: Props) {
  const { hasFailed, retry } = useFinishByMagicLink(route.params?.token);
  return <ScreenLoading hasFailed={hasFailed} onRetry={retry} />;
}

/** Spends the link of an e-mail on the sign-in that this device has begun. */
function useFinishByMagicLink(token: string | undefined) {
  const [hasFailed, setHasFailed] = useState(false);
  // A link works once, but what comes after it may fail and be tried again.
  const isSpent = useRef(false);
  const [complete] = useAuthenticationCommandCompleteMagicLinkStepUpMutation();
  const routeByUserStatus = useRouteByUserStatus({
    logger,
    done: 'link opened',
    // A partner's visit may be under way.
    wasSigningUp: true,
  });
  const { replace } = useSignInNavigation();

  const finish = async () => {
    setHasFailed(false);
    await takeUpWaitingSession();
    const session = await getSession();
    if (!token || !session) {
      replace('InvalidMagicLink');
      return;
    }
    try {
      if (!isSpent.current) await complete({ token }).unwrap();
      isSpent.current = true;
      // The first tokens may not know of it yet.
      const confirmed = await refreshSessionWithPredicate(
        session,
        20,
        ({ scope }) => !hasScope(SCOPES.MAGIC_LINK_STEP_UP, scope),
      );
      if (!confirmed) throw new Error('The session has ended');
      await routeByUserStatus(confirmed);
    } catch (error) {
      logger.error('Unable to finish signing in by a link', { error });
      if (isDeadLinkApiError(error)) replace('InvalidMagicLink');
      else setHasFailed(true);
    }
  };

  const begin = useEffectEvent(finish);
  useEffect(() => void begin(), []);
  return { hasFailed, retry: () => void finish() };
}
