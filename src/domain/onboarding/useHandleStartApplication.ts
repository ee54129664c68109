import type {
  OnboardingApplication,
  OnboardingPerson,
} from '@/core/onboarding/OnboardingApplication';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { Partner } from '@/core/products/partner';
import { useGetApplicationQuery } from './applicationsApi';
import {
  type StartApplicationArgument,
  useStartApplicationMutation,
  useStartUserApplicationMutation,
} from './onboardingCommandsApi';
import { useGetPartner } from './onboardingProducts';

/** Ten seconds. */
const MAX_FETCHES = 20;

type Start = Pick<
  StartApplicationArgument,
  'product_intent' | 'attribution' | 'channel' | 'referrer_details'
> & {
  /** Whether the application shows what the caller needs of it. */
  predicate: (application: OnboardingApplication) => boolean;
};

type Options = {
  /** Goes on with what there is when the application doesn't get there in time. */
  maxLimitReachedReturnsLatestData?: boolean;
};

/**
 * Gives a function that starts an application and ends once it can be worked with. Whoever has begun
 * one for the same product gets that one back.
 */
export function useHandleStartApplication(options: Options = {}) {
  const { partner } = useGetPartner();
  const [startUser] = useStartUserApplicationMutation();
  const [start] = useStartApplicationMutation();
  const [poll] = usePromisifiedPolling({
    ...options,
    query: useGetApplicationQuery,
    pollingMaxIteration: MAX_FETCHES,
    continuePollingIfError: true,
  });

  return async ({ predicate, ...application }: Start): Promise<OnboardingApplication> => {
    await startUser(partner === Partner.GROVANE_RETAIL ? { partner } : {}).unwrap();
    const { application_id } = await start(application).unwrap();
    return poll({ application_id }, predicate);
  };
}

/** Whether an application has taken over from the profile what isn't asked for again. */
export const hasRequiredPersonData = (
  person?: Pick<OnboardingPerson, 'email' | 'first_name' | 'last_name'>,
): boolean => Boolean(person?.email && person.first_name && person.last_name);
