import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import { isApplicationSSNValidationApiError } from '@/core/api/apiErrorPredicates';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { TaxIdRefusedError } from '@/domain/onboarding/onboardingErrors';
import { failedToSend } from '@/domain/onboarding/submission/applicationInDoubt';
import type { PosLoanApplication } from '@/domain/posLoan/endpoints';
import { useGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectLoanHeld } from '@/domain/posLoan/posLoanSelectors';
import { useNextPosLoanPage } from './useNextPosLoanPage';
import './strings';

const isDecided = ({ state }: PosLoanApplication) =>
  state !== 'PROCESSING' && state !== 'PENDING_DECISION';

/** One minute. */
const MAX_READS = 30;

/**
 * Gives a function that sends something to the lender, covers the page until it is decided, and leads on. What
 * was sent is sent once, so nothing leads back to the page. After a failure it is as it was. `onlyAsks` says that
 * nothing is sent: the lender is asked how the application stands.
 */
export function useDecisionWave({ onlyAsks = false } = {}) {
  const waitingText = templateTs1('posLoanOnboardingWaitingText');
  const { open, openNext, openError } = useNextPosLoanPage();
  const dispatch = useAppDispatch();
  const getHeld = useLazySelector(selectLoanHeld);
  const cover = useSubmissionWave({
    logger: posLoanOnboardingLogger,
    color: 'productLoansPrimary',
    product: 'Loans',
    sendingText: onlyAsks ? waitingText : undefined,
    waitingText,
    onTimedOut: () =>
      open(
        { name: 'PosLoanOnboardingPendingDecisionScreen', params: { hasWaited: true } },
        'alone',
      ),
  });
  const [poll] = usePromisifiedPolling({
    query: useGetPosLoanQuery,
    pollingInterval: 2 * ONE_SEC_IN_MS,
    pollingMaxIteration: MAX_READS,
    continuePollingIfError: true,
  });
  const awaitDecision = async (sent: PosLoanApplication) => {
    if (isDecided(sent)) return sent;
    const loan = { posLoanId: sent.application_id };
    return (await poll(loan, ({ application }) => isDecided(application))).application;
  };

  const tell = (what: 'Unreached' | 'NotLent') => {
    const headerText = templateTs1(`posLoan${what}Title`);
    const subheaderText = templateTs1(`posLoan${what}Text`);
    dispatch(showErrorModal({ headerText, subheaderText, product: 'Loans' }));
  };

  return (send: () => Promise<PosLoanApplication>) =>
    cover(async () => {
      const mayHaveLoan = getHeld() === 'maybe';
      const sent = await send().catch(onlyAsks ? () => undefined : explain);
      if (!sent) return { goOn: () => tell('Unreached') };
      const application = await awaitDecision(sent);
      const isApproved = application.state === 'APPROVED';
      return {
        isApproved: isApproved && !mayHaveLoan,
        goOn: () => {
          // The word of whoever took the loan never came there.
          if (isApproved && mayHaveLoan) tell('NotLent');
          return openNext(application, 'alone').catch((error) => openError(error));
        },
      };
    });
}

/** What can be corrected is said at its field, and nobody is told to send again what may have arrived. */
function explain(error: unknown): never {
  if (isApplicationSSNValidationApiError(error)) {
    throw new TaxIdRefusedError('The lender refused the tax id');
  }
  return failedToSend(error);
}
