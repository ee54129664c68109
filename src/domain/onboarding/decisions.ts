import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import type { LoaderVariant } from '@/core/loader/useLoader';
import {
  ApplicationStatus,
  isApplicationStatusDecisioned,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAwaitApplication } from './answers/useAwaitApplication';
import { useGetApplicationQuery } from './applicationsApi';
import './strings';

type Decision = { status: ApplicationStatus; application: OnboardingApplication };
type Pace = { pollingInterval?: number; pollingMaxIteration?: number };

/** Two minutes. */
const USUAL: Required<Pace> = { pollingInterval: 500, pollingMaxIteration: 240 };
/** Ten more, for those whose decision takes longer. */
const DELAYED: Required<Pace> = { pollingInterval: 1000, pollingMaxIteration: 600 };

/** Ten seconds. Many applications are pending for a moment; one that stays so may be looked at for days. */
const READS_OF_PENDING = 20;

/** Gives a check for one wait, which is told each reading: whether an application is pending for longer than a moment. */
export function makeLongPendingCheck() {
  let reads = 0;
  return ({ status }: OnboardingApplication): boolean => {
    if (status !== ApplicationStatus.Pending) return false;
    reads += 1;
    return reads > READS_OF_PENDING;
  };
}

export const isApplicationDecisioned = ({ status }: OnboardingApplication) =>
  isApplicationStatusDecisioned(status);

/** Nothing is decided then, but nothing will be before the applicant has done more. */
const WAITS_FOR_APPLICANT: ApplicationStatus[] = [
  ApplicationStatus.TCsRequired,
  ApplicationStatus.Expired,
];

/** Whether there is nothing to wait for any more. */
export const isWaitOver = (status: ApplicationStatus) =>
  isApplicationStatusDecisioned(status) || WAITS_FOR_APPLICANT.includes(status);

/**
 * Gives a function that waits until an application is decided, and has left the status given, or until it is clear that the
 * bank takes its time over it.
 */
export function usePollForApplicationDecisioning(pace: Pace = {}) {
  const [poll] = usePromisifiedPolling({ query: useGetApplicationQuery, ...USUAL, ...pace });
  return async (applicationId: string, statusToLeave?: ApplicationStatus): Promise<Decision> => {
    const isLongPending = makeLongPendingCheck();
    const application = await poll(
      { application_id: applicationId },
      (current) =>
        current.status !== statusToLeave && (isWaitOver(current.status) || isLongPending(current)),
    );
    return { status: application.status, application };
  };
}

/** The same under the loader, which tells when it takes longer than usual. */
export function usePollForApplicationDecisioningWithLoaderUX({
  loaderVariant: variant = 'translucent',
}: {
  loaderVariant?: LoaderVariant;
} = {}) {
  const title = templateTs1('onboardingApplicationSubmittedLoadingTitle');
  const poll = useAsyncLoader(usePollForApplicationDecisioning(), {
    variant,
    loadingText: {
      title,
      subtitle: templateTs1('onboardingApplicationSubmittedLoadingSubtitle'),
    },
  });
  const pollOn = useAsyncLoader(usePollForApplicationDecisioning(DELAYED), {
    variant,
    loadingText: {
      title,
      subtitle: templateTs1('onboardingApplicationDecisioningDelayedSubtitle'),
    },
  });
  return async (applicationId: string, statusToLeave?: ApplicationStatus): Promise<Decision> => {
    try {
      return await poll(applicationId, statusToLeave);
    } catch (error) {
      if (!(error instanceof PollingError) || error.type !== 'REACHED_MAX_ITERATION') throw error;
      return pollOn(applicationId, statusToLeave);
    }
  };
}

const UNDECIDED: (ApplicationStatus | undefined)[] = [
  ApplicationStatus.Submitted,
  ApplicationStatus.Pending,
];

/** Whether the bank is looking at an application. */
export const isUndecided = (status?: ApplicationStatus) => UNDECIDED.includes(status);

/**
 * Gives a function for whoever comes back to an application: it waits for a decision that may be seconds away. One that
 * takes longer is told by e-mail.
 */
export function useAwaitQuickDecision() {
  const awaitApplication = useAwaitApplication();
  const awaitDecision = useAsyncLoader(
    (found: OnboardingApplication) =>
      awaitApplication(found.application_id, ({ status }) => !isUndecided(status)).catch(
        (error: unknown) => {
          if (error instanceof PollingError && error.type === 'UNINITIALIZED') throw error;
          return found;
        },
      ),
    {
      loadingText: {
        title: templateTs1('onboardingApplicationSubmittedLoadingTitle'),
        subtitle: templateTs1('onboardingApplicationSubmittedLoadingSubtitle'),
      },
    },
  );
  return async (found: OnboardingApplication) =>
    isUndecided(found.status) ? awaitDecision(found) : found;
}

type Handler<Result> = () => Result | Promise<Result>;
type Handlers<Result> = Record<'onApproved' | 'onDenied' | 'onUnexpectedStatus', Handler<Result>> &
  Partial<
    Record<
      | 'onDocumentReviewSubmitted'
      | 'onEmployerDataRequested'
      | 'onManualReviewRequired'
      | 'onVerifyPiiRequired'
      | 'onIdentityVerificationRequired'
      | 'onFullSsnRequested',
      Handler<Result>
    >
  >;

/** Calls the one handler that fits a decided status; what nobody handles is unexpected. */
export async function handleDecisionedAppStatus<Result>(
  status: ApplicationStatus,
  handlers: Handlers<Result>,
): Promise<Result> {
  const handlerOf: Partial<Record<ApplicationStatus, Handler<Result>>> = {
    [ApplicationStatus.Approved]: handlers.onApproved,
    [ApplicationStatus.Denied]: handlers.onDenied,
    [ApplicationStatus.DocumentReviewSubmitted]: handlers.onDocumentReviewSubmitted,
    [ApplicationStatus.EmployerDataRequested]: handlers.onEmployerDataRequested,
    [ApplicationStatus.ManualReviewRequired]: handlers.onManualReviewRequired,
    [ApplicationStatus.VerifyPiiRequired]: handlers.onVerifyPiiRequired,
    [ApplicationStatus.IdentityVerificationRequired]: handlers.onIdentityVerificationRequired,
    [ApplicationStatus.FullSsnRequested]: handlers.onFullSsnRequested,
  };
  return (handlerOf[status] ?? handlers.onUnexpectedStatus)();
}
