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
  useStartLeadApplicationMutation,
  useStartUserApplicationMutation,
} from './onboardingCommandsApi';
import { useGetPartner } from './onboardingProducts';

/** Ten seconds. */
const MAX_FETCHES = 20;

type Start = Pick<
  StartApplicationArgument,
  'product_intent' | 'attribution' | 'channel' | 'referrer_details' | 'type' | 'application_lead_id'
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
  const [startLead] = useStartLeadApplicationMutation();
  const [start] = useStartApplicationMutation();
  const awaitNewApplication = useAwaitNewApplication(options);

  return async ({ predicate, ...application }: Start): Promise<OnboardingApplication> => {
    await startUser(partner === Partner.GROVANE_RETAIL ? { partner } : {}).unwrap();
    const { application_lead_id } = application;
    // The partner's lead has to be taken up first.
    if (application_lead_id) await startLead({ application_lead_id }).unwrap();
    return awaitNewApplication(await start(application).unwrap(), predicate);
  };
}

/** Gives a function that reads a new application until it shows what the caller needs of it. */
export function useAwaitNewApplication(options: Options = {}) {
  const [poll] = usePromisifiedPolling({
    ...options,
    query: useGetApplicationQuery,
    pollingMaxIteration: MAX_FETCHES,
    continuePollingIfError: true,
  });
  return poll;
}

/** Whether an application has taken over from the profile what isn't asked for again. */
export const hasRequiredPersonData = (
  person?: Pick<OnboardingPerson, 'email' | 'first_name' | 'last_name'>,
): boolean => Boolean(person?.email && person.first_name && person.last_name);
