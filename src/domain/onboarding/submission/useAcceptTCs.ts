import { isNotSent } from '@/core/api/lostReply';
import { baseLogger, type Logger } from '@/core/logger/baseLogger';
import type {
  OnboardingApplication,
  TermsReference,
} from '@/core/onboarding/OnboardingApplication';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { updateAcceptedTermsAndConditions } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import type { AcceptedDocument } from '../endpoints';
import { AcceptTermsAndConditionsFailedError } from '../onboardingErrors';
import { useAcceptManyTermsAndConditionsMutation } from '../terms';

const ownLogger = baseLogger.extend('AcceptTCs');

/** Gives a function that accepts the documents that an applicant was shown, all or none. */
export function useAcceptTCs(logger: Pick<Logger, 'error'> = ownLogger) {
  const dispatch = useAppDispatch();
  const [accept] = useAcceptManyTermsAndConditionsMutation();

  return async (documents: TermsReference[]): Promise<AcceptedDocument[]> => {
    const { data, error } = await accept(documents).catch((error: unknown) => ({
      data: undefined,
      error,
    }));
    if (!data) {
      logger.error('TC acceptance on Review page failed', { error });
      throw isNotSent(error)
        ? error
        : new AcceptTermsAndConditionsFailedError('TC acceptance failed');
    }
    dispatch(updateAcceptedTermsAndConditions(data));
    return data;
  };
}

/** The same for who submits an application once more: what they accepted then still holds. */
export function useGetAcceptedTCs() {
  const getOnboarding = useLazySelector(selectOnboardingState);
  const accept = useAcceptTCs();
  // They may have accepted it before the app was closed.
  return async (application?: OnboardingApplication) =>
    getOnboarding().acceptedTermsAndConditions ??
    accept(application?.people[0]?.tcs_required ?? []);
}
