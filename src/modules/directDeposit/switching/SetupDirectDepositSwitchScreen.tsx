import { Box } from 'vantu-ui/atoms/Box';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { Layout } from 'vantu-ui/templates/Layout';
import { useLoader } from '@/core/loader/useLoader';
import { useDirectDepositSetupOptimisticCacheUpdate } from '../useDirectDepositSetupOptimisticCacheUpdate';
import { PinwheelSetup } from './PinwheelSetup';
import { useDirectDepositSwitch } from './useDirectDepositSwitch';

/** Has the customer's pay switched by a firm whose pages fill the screen. */
export function SetupDirectDepositSwitchScreen() {
  const { token, isOpening, onOpen, onExit } = useDirectDepositSwitch();
  const markAsDone = useDirectDepositSetupOptimisticCacheUpdate();
  useLoader({ isLoading: isOpening, variant: 'opaque' });
  return (
    <Layout withoutGutter testID="direct-deposit-switch">
      <Box height={useSafeInsets().top} backgroundColor="backgroundPrimary" />
      {token ? (
        <PinwheelSetup
          pinwheelToken={token}
          onOpen={onOpen}
          onSuccess={markAsDone}
          onExit={onExit}
        />
      ) : null}
    </Layout>
  );
}
