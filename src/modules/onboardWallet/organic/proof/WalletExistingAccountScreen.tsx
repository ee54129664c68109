import { ExistingAccountBase } from '@/components/onboarding/auth/ExistingAccountBase';
import { useLoader } from '@/core/loader/useLoader';
import type { Session } from '@/core/session/types';
import { needsPasscodeSet } from '@/domain/onboarding/scopeRules';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { FinishFailedAlert } from './FinishFailedAlert';
import { useFinishJoining } from './useFinishJoining';

/** For whoever has an account with the phone number: a code alone doesn't prove that it is theirs. */
export function WalletExistingAccountScreen() {
  const replaceScreen = useReplaceScreen();
  const joining = useFinishJoining({ isExistingUser: true });
  useLoader({ isLoading: joining.isFinishing, variant: 'opaque' });
  const goOn = async (session: Session) => {
    if (needsPasscodeSet(session)) replaceScreen('WalletOnboardingSetPasscodeScreen');
    else await joining.finish();
  };
  return (
    <>
      <ExistingAccountBase onSuccess={goOn} testID="wallet-existing-account" />
      <FinishFailedAlert joining={joining} />
    </>
  );
}
