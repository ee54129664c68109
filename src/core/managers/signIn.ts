/*
 * Takes the held session, opens the app with it, and leaves the remaining work running in the
 * background. openApp is the shared last step, which restoring and unlocking also use without that
 * extra work.
 */
import { setSegmentAnalyticsIdentity } from '@/core/analytics/segmentUser';
import { getSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { delay } from '@/core/time/delay';
import { BIOMETRICS_PROMPT_DELAY, enableBiometricUnlock } from './biometricUnlock';
import { dropRecordOfAnother } from './dropRecordOfAnother';
import { rememberUse } from './lastUse';
import { signInLogger as logger } from './signInLogger';
import { signInStatusChanged } from './signInStatusSlice';

/** Opens the signed-in app for whoever the held session belongs to. */
export async function signIn(): Promise<void> {
  const session = await getSession();
  if (!session) {
    logger.error('There is no session to sign in with');
    // The promise resolves here as well, so a caller can't tell from it that the app stayed shut.
    return;
  }
  openApp(session);
  void rememberUse();
  void dropRecordOfAnother(session);
  void delay(BIOMETRICS_PROMPT_DELAY).then(() => enableBiometricUnlock(vantuStore.store.dispatch));
}

export function openApp({ userId }: Session) {
  const { dispatch } = vantuStore.store;
  // The id goes in before the status, so whatever reacts to signedIn already finds whose app it
  // is.
  dispatch(updateUserId(userId ?? null));
  dispatch(signInStatusChanged('signedIn'));
  if (userId) void setSegmentAnalyticsIdentity(userId, {});
}
