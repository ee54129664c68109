/*
 * Starts the merge for a confirmation screen: it requests the code, tracks how that went and moves
 * on. The answer names the next screen, while a failed request is logged and leads to the terminal
 * screen.
 */
import { baseLogger } from '@/core/logger/baseLogger';
import { useAccountRecoveryNavigation } from '../useAccountRecoveryNavigation';
import { useAccountRecoveryMerge } from './useAccountRecoveryMerge';
import { useTrackMerge } from './useTrackMerge';

const logger = baseLogger.extend('AccountRecoveryMerge');

/** Goes on to the code, once it is on its way. */
export function useStartMerge() {
  const { startAccountRecovery, isStartAccountRecoveryLoading } = useAccountRecoveryMerge();
  const { navigate } = useAccountRecoveryNavigation();
  const { origin, trackMerge } = useTrackMerge();

  const start = async () => {
    try {
      const nextScreen = await startAccountRecovery();
      trackMerge('confirmAccountRecoverySuccess');
      navigate(nextScreen);
    } catch (error) {
      trackMerge('confirmAccountRecovery', { error });
      const event = 'confirmAccountRecoveryMerge';
      logger.error('Failed to start account recovery', { error, origin, event });
      navigate('AccountRecoveryMergeTerminal');
    }
  };
  // Shaped as the props that the confirmation screen spreads into its template; start handles a
  // failed request itself, so its promise is dropped.
  return { onContinue: () => void start(), loading: isStartAccountRecoveryLoading };
}
