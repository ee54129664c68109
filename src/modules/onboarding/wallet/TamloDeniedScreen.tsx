import { GenericWalletDeniedScreen } from '@/components/onboarding/decisionPages/GenericWalletDeniedScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';

/** For those who came on their own; there is no partner to tell. */
export function TamloDeniedScreen() {
  const leave = useLeavePartner();
  return <GenericWalletDeniedScreen buttonText={templateTs1('done')} onPress={() => leave()} />;
}
