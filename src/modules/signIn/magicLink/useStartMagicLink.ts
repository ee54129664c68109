import { useAuthenticationCommandStartMagicLinkStepUpMutation } from '@/core/authUser/authUserCommands';
import { useSignInNavigation } from '../useSignInNavigation';

/** Has a link sent that confirms the sign-in, and says where it went. */
export function useStartMagicLink() {
  const [startStepUp] = useAuthenticationCommandStartMagicLinkStepUpMutation();
  const { replace } = useSignInNavigation();
  return async () => {
    const { email } = await startStepUp({ command_name: 'START_MAGIC_LINK_STEP_UP' }).unwrap();
    replace('StartMagicLinkStepUp', { email, codeSentAt: Date.now() });
  };
}
