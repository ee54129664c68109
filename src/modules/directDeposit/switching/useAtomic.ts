import { useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { useBankingCommandCreateAtomicAccessTokenMutation } from '@/domain/banking/commands/linkedAccountCommands';
import { useDirectDepositSetupOptimisticCacheUpdate } from '../useDirectDepositSetupOptimisticCacheUpdate';
import { connectDirectDeposit } from './connectDirectDeposit';
import { useFinishSwitch } from './useFinishSwitch';

const logger = new EnhancedLogger({ namespace: 'AtomicLanding', teamTag: 'CORE_APP' });

/** Gives the function that opens the firm's pages. */
export function useAtomic() {
  const navigation = useNavigation();
  const track = useAnalyticsTrack();
  const dispatch = useAppDispatch();
  const markAsDone = useDirectDepositSetupOptimisticCacheUpdate();
  const finish = useFinishSwitch();
  const runOneAtATime = useOneAtATime();
  const [createToken, { isLoading }] = useBankingCommandCreateAtomicAccessTokenMutation();

  async function open() {
    // A failure is told where all commands' failures are.
    const { data } = await createToken(undefined);
    if (!data || !navigation.isFocused()) return;
    try {
      await connectDirectDeposit(data.publicToken, track, () => {
        markAsDone();
        finish();
      });
    } catch (error) {
      logger.error('Atomic couldn’t be opened', { error });
      dispatch(showErrorModal({ product: 'Cash' }));
    }
  }
  return { isStarting: isLoading, start: () => runOneAtATime(open) };
}
