import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { joinChat } from '@/domain/supportChat/supportChat';
import { ChatOrchestrator } from '../ChatOrchestrator';

const displayName = 'Customer';

/** The chat of a shopper who applies for a loan, and can't prove who they are. */
export function PosLoanOnboardingSupportChatAuthScreen({
  route: { params },
}: StaticScreenProps<PosLoanOnboardingScreens['PosLoanOnboardingSupportChatAuthScreen']>) {
  const { origin } = params;
  const { goBack } = useNavigation();
  useEffect(() => {
    // The same seat that the chat takes.
    joinChat({ chat_origin: origin, display_name: displayName }).then(
      () => posLoanOnboardingLogger.info('Pay Later Onboarding - Success - Get Chat Token'),
      (error) =>
        posLoanOnboardingLogger.error('Pay Later Onboarding - Failure - Get Chat Token', { error }),
    );
  }, [origin]);
  return (
    <ChatOrchestrator
      origin={origin}
      displayName={displayName}
      isAnonymous
      onClose={goBack}
      hideMinimizeButton
    />
  );
}
