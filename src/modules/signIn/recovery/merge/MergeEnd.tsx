/*
 * Shows the two ways in which a merge can stop short: refused for good, or not finished in time.
 * Both screens choose their texts and what happens on leaving, and hand these to one shared
 * layout. Leaving goes back to where the customer came from, and after a timeout it also ends the
 * session.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { productTemplateColors } from '@/components/onboarding/productTemplateColors';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import type { AccountRecoveryRoutes } from '../routes';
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
  // The colours are spread before the icon, background and button props, so those fixed props win
  // over an entry of the same name.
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

type TimeoutProps = NativeStackScreenProps<AccountRecoveryRoutes, 'AccountRecoveryMergeTimeout'>;

export function AccountRecoveryMergeTimeoutScreen({ route }: TimeoutProps) {
  // Route params are optional, and without them the merge counts as unfinished. Opened with {
  // isMerged: true }, the screen says that the accounts are combined and just the way in is
  // missing; opened with no params, it says that the merge is still going on.
  const texts = route.params?.isMerged
    ? {
        title: templateTs1('accountRecoveryMergedHeader'),
        subtitle: templateTs1('accountRecoveryMergedSubheader'),
      }
    : {
        title: templateTs1('accountRecoveryMergeTimeoutHeader'),
        subtitle: templateTs1('accountRecoveryMergeTimeoutSubheader'),
      };
  const { exitFromAccountRecovery } = useExitFromAccountRecovery();
  const { signOut } = useSessionManager();
  // The exit comes first and the sign-out starts after it, without being waited for.
  const leave = () => {
    exitFromAccountRecovery();
    // Between the two accounts the session opens neither.
    void signOut();
  };
  return <MergeEnd {...texts} onDone={leave} testID="account-recovery-timeout" />;
}
