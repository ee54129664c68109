import { useSessionManager } from '@/core/managers/useSessionManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitFromAccountRecovery } from '../exit/useExitFromAccountRecovery';
import { MergeEnd } from './MergeEnd';
import '../strings';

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
