import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import { isApplicationSSNValidationApiError } from '@/core/api/apiErrorPredicates';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { TaxIdRefusedError } from '@/domain/onboarding/onboardingErrors';
import { failedToSend } from '@/domain/onboarding/submission/applicationInDoubt';
import type { PosLoanApplication } from '@/domain/posLoan/endpoints';
import { useGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { useNextPosLoanPage } from './useNextPosLoanPage';
import './strings';

const isDecided = ({ state }: PosLoanApplication) =>
  state !== 'PROCESSING' && state !== 'PENDING_DECISION';

/** One minute. */
const MAX_READS = 30;

/**
 * Gives a function that sends something to the lender, covers the page until it is decided, and leads on. What
 * was sent is sent once, so nothing leads back to the page. After a failure it is as it was.
 */
export function useDecisionWave({ sendingText }: { sendingText?: string } = {}) {
  const { open, openNext, openError } = useNextPosLoanPage();
  const cover = useSubmissionWave({
    logger: posLoanOnboardingLogger,
    color: 'productLoansPrimary',
    sendingText,
    waitingText: templateTs1('posLoanOnboardingWaitingText'),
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

  return (send: () => Promise<PosLoanApplication>) =>
    cover(async () => {
      const application = await awaitDecision(await send().catch(explain));
      return {
        isApproved: application.state === 'APPROVED',
        goOn: () =>
          openNext(application, 'alone').catch((error) =>
            openError('Failed to open the next page', error),
          ),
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
