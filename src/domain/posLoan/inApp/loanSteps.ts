import { ONBOARDING_WHO_AM_I_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { readChanged } from '@/core/api/readChanged';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { OnboardingArguments } from '@/domain/onboarding/endpoints';
import {
  RetrievePOSLoanError,
  RetrievePOSLoanTimeoutError,
} from '@/domain/onboarding/onboardingErrors';
import { BEGUN_STATES } from '../endpoints';
import type { PosLoan } from './endpoints';
import {
  useAcceptInAppLoanMutation,
  useAcknowledgeInAppLoanAlertMutation,
  useLazyGetInAppLoanQuery,
  useStartInAppLoanMutation,
  useSubmitInAppLoanIncomeMutation,
  useSubmitInAppLoanMutation,
} from './inAppLoanApi';
import { mayBeTaken } from './inAppLoanSelectors';
import { isLeft, useAwaitLoan } from './useAwaitLoan';

/* Each step sends a command, once, and then waits for what becomes of the loan. */

const logger = baseLogger.extend('Pos Loan Onboarding');
const incomeLogger = baseLogger.extend('Pos Loan Onboarding submit income');
const acceptanceLogger = baseLogger.extend('Pos Loan Onboarding accept loan');

const isNot =
  (...states: string[]) =>
  ({ state }: PosLoan) =>
    !states.includes(state);

type Messages = {
  refused: string;
  /** Until the end the loan wasn't there. */
  notFound: string;
  /** The loan wasn't as far as it should be. */
  undecided: string;
  unknown: string;
};

/** Notes why a step failed, and leaves it to the page to tell the customer. */
function noteFailure(posLoanId: string, messages: Messages, log: typeof logger = logger) {
  return (error: unknown): never => {
    if (!isLeft(error)) log.error(nameFailure(error, messages), { error, posLoanId });
    throw error;
  };
}

function nameFailure(error: unknown, { refused, notFound, undecided, unknown }: Messages) {
  if (error instanceof RetrievePOSLoanTimeoutError) return notFound;
  if (error instanceof RetrievePOSLoanError) return undecided;
  return error instanceof Error ? unknown : refused;
}

/** Has the lender begin with a loan, so that it can be applied for. */
export function useStartLoan() {
  const [start] = useStartInAppLoanMutation();
  const awaitStart = useAwaitLoan({ maxReads: 5 });
  return async (posLoanId: string): Promise<PosLoan> => {
    const run = async () => {
      await start({ pos_loan_id: posLoanId }).unwrap();
      return awaitStart(posLoanId, isNot('OPEN', 'PROCESSING'));
    };
    return run().catch(
      noteFailure(posLoanId, {
        refused: 'Failed to start pos loan',
        notFound: 'Reached max polls when trying to retrieve newly started pos loan',
        undecided: 'pos loan polling on the onboarding start screen failed',
        unknown: 'Failed to start pos loan with unknown error',
      }),
    );
  };
}

/** Applies for a loan, and gives it as the lender has decided. Whoever presses again meanwhile only waits on. */
export function useSubmitLoan() {
  const [getLoan] = useLazyGetInAppLoanQuery();
  const [submit] = useSubmitInAppLoanMutation();
  const awaitDecision = useAwaitLoan({ maxReads: 30 });
  return async (application: OnboardingArguments<'SUBMIT_POS_LOAN'>): Promise<PosLoan> => {
    const posLoanId = application.pos_loan_id;
    const run = async () => {
      const { data: known } = await getLoan({ posLoanId });
      if (!known || !isNot(...BEGUN_STATES)(known)) await submit(application).unwrap();
      return awaitDecision(posLoanId, isNot(...BEGUN_STATES, 'PROCESSING'));
    };
    return run().catch(
      noteFailure(posLoanId, {
        refused: 'Failed to submit pos loan',
        notFound: 'Reached max polls when trying to retrieve approved pos loan',
        undecided: 'pos loan polling on the onboarding existing user screen failed',
        unknown: 'Failed to submit pos loan with unknown error',
      }),
    );
  };
}

/** Tells the lender what the applicant earns in a month, and gives the loan as it was then decided. */
export function useSubmitLoanIncome() {
  const [submitIncome] = useSubmitInAppLoanIncomeMutation();
  const awaitDecision = useAwaitLoan({ maxReads: 15 });
  return async (posLoanId: string, income: number): Promise<PosLoan> => {
    const run = async () => {
      await submitIncome({
        pos_loan_id: posLoanId,
        income_interval: 'MONTHLY',
        income_amount: income,
      }).unwrap();
      return awaitDecision(posLoanId, isNot(...BEGUN_STATES, 'INCOME_VERIFICATION', 'PROCESSING'));
    };
    return run().catch(
      noteFailure(
        posLoanId,
        {
          refused: 'Failed command: Submit pos loan prequal income in pos loan onboarding',
          notFound: 'Reached max polls when trying to retrieve pos loan',
          undecided: 'pos loan polling on the pos loan income step up screen failed',
          unknown: 'Failed to submit pos loan income with unknown error',
        },
        incomeLogger,
      ),
    );
  };
}

type Acceptance = Omit<OnboardingArguments<'ACCEPT_POS_LOAN'>, 'pos_loan_id'>;

/**
 * Takes a loan. Whoever tries again, also after a reload or in another tab, gets the one that they may have taken
 * already: while the lender works on it, or nobody can read whether the last try took it, nothing more is sent.
 */
export function useAcceptLoan(posLoanId: string) {
  const [accept] = useAcceptInAppLoanMutation({ fixedCacheKey: posLoanId });
  const [getLoan] = useLazyGetInAppLoanQuery();
  const dispatch = useAppDispatch();
  const getMayBeTaken = useLazySelector((state) => mayBeTaken(state, posLoanId));
  const awaitAcceptance = useAwaitLoan({ maxReads: 15 });
  return async (acceptance: Acceptance): Promise<PosLoan> => {
    const run = async () => {
      const { data: known, isError } = await getLoan({ posLoanId });
      if (isError && getMayBeTaken()) throw new RetrievePOSLoanError('pos loan may be accepted');
      if (!known || known.state === 'APPROVED') {
        await accept({ ...acceptance, pos_loan_id: posLoanId }).unwrap();
      }
      const loan = await awaitAcceptance(
        posLoanId,
        isNot(...BEGUN_STATES, 'APPROVED', 'PROCESSING'),
      );
      // Among what the customer has taken is the way back to its barcode.
      void readChanged(dispatch, [ONBOARDING_WHO_AM_I_CACHE_TAG]);
      return loan;
    };
    const unknown = 'Failed to accept pos loan with unknown error';
    return run().catch(
      noteFailure(
        posLoanId,
        {
          refused: unknown,
          notFound: 'Reached max polls when trying to retrieve accepted pos loan',
          undecided: 'pos loan polling on the onboarding existing user screen failed',
          unknown,
        },
        acceptanceLogger,
      ),
    );
  };
}

const ALERT_ENDS = ['APPROVED', 'DECLINED', 'FAILED'];

const ALERT_WAIT: Messages = {
  refused: 'Failed to ack pos loan facta',
  notFound: 'Reached max polls when trying to retrieve approved pos loan',
  undecided: 'Pos loan polling on the onboarding facta screen failed',
  unknown: 'Failed to poll pos loan facta with unknown error',
};

/** Waits for the lender to decide after a fraud alert: three minutes, or half an hour for a text message. */
export function useAwaitAlertDecision({ isTextSent = false } = {}) {
  const awaitLoan = useAwaitLoan({ maxReads: isTextSent ? 1800 : 180, interval: ONE_SEC_IN_MS });
  return async (posLoanId: string): Promise<PosLoan> => {
    const decided = awaitLoan(posLoanId, ({ state }) => ALERT_ENDS.includes(state));
    try {
      return await decided.catch(noteFailure(posLoanId, ALERT_WAIT));
    } catch (error) {
      // A consent that led nowhere has a line of its own besides.
      if (!isTextSent && !isLeft(error)) {
        const message = 'Failed to ack pos loan facta with unknown error';
        logger.error(message, { error, posLoanId });
      }
      throw error;
    }
  };
}

/** Tells the lender that the applicant has read of the fraud alert. */
export function useAcknowledgeAlert() {
  const [acknowledge] = useAcknowledgeInAppLoanAlertMutation();
  return (posLoanId: string) =>
    acknowledge({ pos_loan_id: posLoanId }).unwrap().catch(noteFailure(posLoanId, ALERT_WAIT));
}
