import { useState } from 'react';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useCancelPorting,
  usePollForSubscriptionActiveStatus,
} from '@/domain/wireless/subscriptionCommands';
import './strings';

const logger = new EnhancedLogger({ namespace: 'WirelessLanding', teamTag: 'WIRE' });

/** Gives up the transfer of the old number, and waits until the line has a new one. */
export function useTakeNewNumber(wirelessId: string | undefined) {
  const dispatch = useAppDispatch();
  const runAlone = useOneAtATime();
  const [isWaiting, setIsWaiting] = useState(false);
  const { cancelWirelessPorting } = useCancelPorting();
  const waitForNumber = usePollForSubscriptionActiveStatus({ logger });

  const takeNewNumber = () =>
    runAlone(async () => {
      if (!wirelessId) return;
      setIsWaiting(true);
      try {
        await cancelWirelessPorting({ wirelessId });
        await waitForNumber(wirelessId);
      } catch (error) {
        if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
        logger.error('Failed to get a new number', { error });
        // Only the wait can fail once the transfer is given up.
        const reason = error instanceof PollingError ? 'Slow' : 'Error';
        dispatch(
          showErrorModal({
            ...explainFailure(error, templateTs1('wirelessThing'), {
              headerText: templateTs1(`wirelessNewNumber${reason}Header`),
              subheaderText: templateTs1(`wirelessNewNumber${reason}Body`),
            }),
            buttonText: templateTs1('gotIt'),
            product: 'Wireless',
            icon: 'GenericWarningTriangle',
          }),
        );
      }
      setIsWaiting(false);
    });
  return { takeNewNumber, isWaiting };
}
