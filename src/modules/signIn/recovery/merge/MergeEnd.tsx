import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { productTemplateColors } from '../../productTemplateColors';
import { useExitFromAccountRecovery } from '../useExitFromAccountRecovery';
import '../strings';

interface Props {
  title: string;
  subtitle?: string;
  onDone: () => void;
  testID: string;
}

/** Says why the accounts aren't one, in the look of the product that the customer applied for. */
export function MergeEnd({ onDone, ...texts }: Props) {
  const { product, productColor, ...colors } = productTemplateColors(useGetProduct().product);
  return (
    <LowContentInterstitialTemplate
      {...texts}
      {...colors}
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      primaryButtonLabel={templateTs1('done')}
      onContinue={onDone}
    />
  );
}

export function AccountRecoveryMergeTerminalScreen() {
  const { exitFromAccountRecovery } = useExitFromAccountRecovery();
  return (
    <MergeEnd
      title={templateTs1('accountRecoveryMergeTerminalHeader')}
      onDone={exitFromAccountRecovery}
      testID="account-recovery-terminal"
    />
  );
}

export function AccountRecoveryMergeTimeoutScreen() {
  const { exitFromAccountRecovery } = useExitFromAccountRecovery();
  const { signOut } = useSessionManager();
  const leave = () => {
    exitFromAccountRecovery();
    // Between the two accounts the session opens neither.
    void signOut();
  };
  return (
    <MergeEnd
      title={templateTs1('accountRecoveryMergeTimeoutHeader')}
      subtitle={templateTs1('accountRecoveryMergeTimeoutSubheader')}
      onDone={leave}
      testID="account-recovery-timeout"
    />
  );
}
