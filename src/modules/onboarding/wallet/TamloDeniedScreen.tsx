import { GenericWalletDeniedScreen } from '@/components/onboarding/decisionPages/GenericWalletDeniedScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';

/** For those who came on their own. */
export function TamloDeniedScreen() {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <GenericWalletDeniedScreen
      buttonText={templateTs1('done')}
      onPress={() => exitOnboarding({ manualStatus: 'DENIED' })}
    />
  );
}
