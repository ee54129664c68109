import { Alert } from '@/core/dialogs/Alert';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { useFinishJoining } from './useFinishJoining';
import '@/components/onboarding/strings';
import '../strings';

type Props = { joining: ReturnType<typeof useFinishJoining> };

/** For whoever has the wallet, but couldn't be let in yet. */
export const FinishFailedAlert = ({ joining }: Props) => (
  <Alert
    isVisible={joining.hasFailed}
    headerText={templateTs1('walletNotReadyHeader')}
    subheaderText={templateTs1('walletNotReadySubheader')}
    buttonText={templateTs1('onboardingTryAgain')}
    onPress={() => void joining.finish()}
    product="Wallet"
  />
);
