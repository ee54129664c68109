/*
 * Sets the customer up with the provider and tells the caller how it went. The command to create
 * the profile is sent first; only when it succeeds does the hook wait for the profile to be there.
 * Both stages end in a failure reason or none, which picks the callback to run.
 */
import { useState } from 'react';
import {
  isGlobalTransferAddressFormatError,
  isGlobalTransferAddressMissingError,
  isGlobalTransferPhoneNumberMissingError,
} from '@/core/api/apiErrorPredicates';
import { isReplyLost } from '@/core/api/lostReply';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { awaitProfile } from './awaitProfile';
import { useGlobalTransferCreateConsumerProfileMutation } from './globalTransferApi';

const logger = new EnhancedLogger({
  namespace: 'Hook: useCompleteGlobalTransferOnboarding',
  teamTag: 'MONEY',
});

/** Why the provider doesn't know the customer yet. */
export type OnboardingFailure =
  | 'ProfilePhoneNumberNotFound'
  | 'MissingAddressError'
  | 'AddressFormatError'
  | 'PollingError'
  | 'Other';

/**
 * The first match wins. A lost reply shares PollingError with a profile that didn't show up in
 * time, since in both cases the profile may still come to exist.
 */
function explain(error: unknown): OnboardingFailure {
  if (isGlobalTransferPhoneNumberMissingError(error)) return 'ProfilePhoneNumberNotFound';
  if (isGlobalTransferAddressMissingError(error)) return 'MissingAddressError';
  if (isGlobalTransferAddressFormatError(error)) return 'AddressFormatError';
  return isReplyLost(error) ? 'PollingError' : 'Other';
}

interface Options {
  onOnboardingCompleted: () => void;
  onOnboardingFailed: (failure: OnboardingFailure) => void;
}

/** Makes the customer known to the provider, and waits until they are. */
export function useCompleteGlobalTransferOnboarding(options: Options) {
  const store = useAppStore();
  const [createProfile] = useGlobalTransferCreateConsumerProfileMutation();
  const [isLoading, setIsLoading] = useState(false);
  const runAlone = useOneAtATime();

  async function run(): Promise<OnboardingFailure | undefined> {
    try {
      // Without unwrap a failed mutation would resolve with an error inside, and the code would go
      // on as if it had succeeded.
      await createProfile(undefined).unwrap();
    } catch (error) {
      logger.error('Failed to complete global transfer onboarding', {
        meta: { failure_reason: error },
      });
      return explain(error);
    }
    logger.info('Successfully executed global transfer Onboarding command');
    // An accepted command doesn't yet mean a known customer. An error while waiting counts as not
    // known, which keeps run from rejecting.
    const isKnown = await awaitProfile(store).catch(() => false);
    if (isKnown) return undefined;
    logger.error('Failed to complete GlobalTransfer onboarding', {
      meta: { failure_reason: 'MAX_POLLING_REACHED' },
    });
    return 'PollingError';
  }

  const executeGlobalTransferOnboarding = () =>
    runAlone(async () => {
      setIsLoading(true);
      // Failures come back as values, so the loading flag is cleared after them too, and before
      // either callback runs.
      const failure = await run();
      setIsLoading(false);
      if (failure) options.onOnboardingFailed(failure);
      else options.onOnboardingCompleted();
    });
  return { isGlobalTransferOnboardingLoading: isLoading, executeGlobalTransferOnboarding };
}
