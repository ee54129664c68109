import { usePersistedAuthIntent } from '@/core/auth/authIntent';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAuthenticationCommandStartMagicLinkStepUpMutation } from '@/domain/authUser/authUserCommands';
import { isIframe, isWeb } from '@/platform/os';
import { useReplaceScreen } from './useReplaceScreen';

const logger = baseLogger.extend('Magic Link');

/**
 * Has a link sent that confirms the sign-in, and says where it went. The link finds the session that
 * asked for it where sessions are kept, also in another tab. A partner's frame keeps none: there the
 * customer hears that this sign-in works in the app.
 */
export function useStartMagicLink() {
  const [startStepUp] = useAuthenticationCommandStartMagicLinkStepUpMutation();
  const { persistAuthIntent } = usePersistedAuthIntent();
  const replaceScreen = useReplaceScreen();
  return async (intent?: string) => {
    if (isIframe()) {
      replaceScreen('SignInByApp');
      return;
    }
    const { email } = await startStepUp({ command_name: 'START_MAGIC_LINK_STEP_UP' }).unwrap();
    logger.info(`Magic link step up initiated: ${isWeb() ? 'WEB' : 'MOBILE'}`);
    if (intent) await persistAuthIntent(intent);
    replaceScreen('StartMagicLinkStepUp', { email, codeSentAt: Date.now(), intent });
  };
}
