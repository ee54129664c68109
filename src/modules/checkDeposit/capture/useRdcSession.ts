import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import type { RdcSession } from '@/domain/checkDeposit/endpoints';
import { startRdcSession } from '@/domain/checkDeposit/startRdcSession';

/** The bank's session for deposits, opened with the screen. A failure to renew it leaves the old one. */
export function useRdcSession() {
  const dispatch = useAppDispatch();
  const [session, setSession] = useState<RdcSession>();
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    let isWanted = true;
    startRdcSession(dispatch).then(
      (started) => isWanted && setSession(started),
      () => isWanted && setFailedAttempt(attempt),
    );
    return () => {
      isWanted = false;
    };
  }, [dispatch, attempt]);

  return {
    session,
    hasFailed: session === undefined && failedAttempt === attempt,
    restart: () => setAttempt((last) => last + 1),
  };
}
