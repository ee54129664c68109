import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitFromAccountRecovery } from '../exit/useExitFromAccountRecovery';
import { MergeEnd } from './MergeEnd';
import '../strings';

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
