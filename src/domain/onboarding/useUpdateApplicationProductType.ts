import { baseLogger } from '@/core/logger/baseLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import type { ProductType } from '@/core/products/productTypes';
import { useGetApplicationQuery } from './applicationsApi';
import { useUpdateProductTypeMutation } from './onboardingCommandsApi';

const logger = baseLogger.extend('Onboarding start application');

type Options = {
  maxLimitReachedReturnsLatestData?: boolean;
  /** Milliseconds. */
  pollingInterval?: number;
  pollingMaxIteration?: number;
};

type Change = {
  product_type: ProductType;
  application_id: string;
  person_id: string;
  /** What else the application has to show. */
  predicate?: (application: OnboardingApplication) => boolean;
};

/** Gives a function that makes a begun application one for another product, and ends once it is. */
export function useUpdateApplicationProductType(options: Options = {}) {
  const [updateProductType] = useUpdateProductTypeMutation();
  const [poll] = usePromisifiedPolling({
    ...options,
    query: useGetApplicationQuery,
    continuePollingIfError: true,
  });

  return async ({ predicate = () => true, ...change }: Change): Promise<OnboardingApplication> => {
    const { application_id, product_type } = change;
    // A change whose reply got lost shows in the application all the same.
    updateProductType(change)
      .unwrap()
      .catch((error: unknown) => logger.error('Failed to update product type', { error }));
    try {
      return await poll(
        { application_id },
        (application) => application.product_type === product_type && predicate(application),
      );
    } catch (error) {
      if (error instanceof PollingError) logFailure(error);
      throw error;
    }
  };
}

function logFailure({ queryError }: PollingError) {
  if (queryError?.status === 404) {
    logger.error('Reached max polls when trying to update application product type');
  } else {
    logger.error('application product type update polling failed', { error: queryError });
  }
}
