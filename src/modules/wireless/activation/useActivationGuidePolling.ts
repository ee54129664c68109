import { useEffect, useEffectEvent, useState } from 'react';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useAppSelector } from '@/core/store/hooks';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useWaitForSubscription } from '@/domain/wireless/subscriptionCommands';
import type { WirelessNavigation } from '../routes';

const logger = new EnhancedLogger({ namespace: 'ActivationGuide', teamTag: 'WIRE' });

interface Options {
  navigation: Pick<WirelessNavigation, 'navigate'>;
  /** When the phone last took the eSIM in. What the customer has declined is never waited for. */
  installedAt?: number;
  onTimeoutError: () => void;
}

/** Waits, for nearly seven minutes at most, until the network knows that the eSIM is in the phone. */
export function useActivationGuidePolling({ navigation, installedAt, onTimeoutError }: Options) {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const [isPolling, setIsPolling] = useState(false);
  const waitForESim = useWaitForSubscription(({ sim_installed_at }) => Boolean(sim_installed_at), {
    logger,
    pollingMaxIteration: 80,
    pollingInterval: 5 * ONE_SEC_IN_MS,
  });
  const wait = useEffectEvent(async (id: string) => {
    setIsPolling(true);
    try {
      await waitForESim(id);
      navigation.navigate('ActivationConfirmation');
    } catch (error) {
      if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
      onTimeoutError();
    }
    setIsPolling(false);
  });
  useEffect(() => {
    if (installedAt && wirelessId) void wait(wirelessId);
  }, [installedAt, wirelessId]);
  return { isPolling };
}
