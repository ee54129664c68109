import { resetSegmentAnalytics } from '@/core/analytics/segmentUser';
import { clearSession } from '@/core/session/heldSession';
import { disableBiometricUnlock } from './biometricUnlock';
import { forgetUse } from './lastUse';

/**
 * Ends what the customer had open, at once and without the network. The device keeps what lets them
 * come back by passcode; the next person sees nothing else of them.
 */
export async function signOut(): Promise<void> {
  void resetSegmentAnalytics();
  await Promise.all([clearSession(), forgetUse(), disableBiometricUnlock()]);
}
