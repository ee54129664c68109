import type { StaticScreenProps } from '@react-navigation/native';
import { usePasscodeSignInManager } from '@/core/signIn/PasscodeSignInManager';
import { waitAtMost } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { endChat } from '@/domain/supportChat/supportChat';
import { ChatOrchestrator } from '../ChatOrchestrator';
import type { SignedOutChatRoutes } from '../routes';

/** The chat of somebody who can't get into the app. */
export function SupportChatAuthScreen({
  route: { params },
}: StaticScreenProps<SignedOutChatRoutes['SupportChatAuth']>) {
  const { clearPasscodeSignInSession } = usePasscodeSignInManager();
  const isPasscodeForgotten = params.origin === 'PASSCODE_SIGN_IN_RESET_PASSCODE';
  /** The code of the way here has made a session, which must not outlast the chat. It ends the chat, too. */
  const leave = async () => {
    await waitAtMost(ONE_SEC_IN_MS, endChat()).catch(() => {});
    await clearPasscodeSignInSession();
  };
  return (
    <ChatOrchestrator
      origin={params.origin}
      displayName="Customer"
      isAnonymous
      onClose={isPasscodeForgotten ? () => void leave() : undefined}
      hideMinimizeButton={isPasscodeForgotten}
    />
  );
}
