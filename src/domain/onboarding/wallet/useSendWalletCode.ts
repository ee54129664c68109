import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useSendFirstCode } from '../signUp/useSendFirstCode';
import { WalletOnboardingEnhancedLogger as logger } from './WalletOnboardingEnhancedLogger';

/** Texts a code to whoever signs up for the wallet, which operators follow. The answer says whether it went. */
export function useSendWalletCode() {
  const track = useAnalyticsTrack();
  const { sendToPhone } = useSendFirstCode();
  return async (phoneNumber: string): Promise<boolean> => {
    const isSent = await sendToPhone(phoneNumber);
    void track('WalletPasswordlessSMS', { status: isSent ? 'success' : 'fail' });
    if (!isSent) logger.error('Encountered an error when attempting the OTP SMS');
    return isSent;
  };
}
