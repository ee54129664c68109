import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { isClientError } from '@/core/errors/ClientError';
import { useWaveLoader } from '@/core/loader/useLoader';
import type { Logger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { TaxIdRefusedError } from '@/domain/onboarding/onboardingErrors';
import { explainUnsent } from '@/domain/onboarding/submission/applicationInDoubt';
import './strings';

/** What became of a submission. */
type Ending = {
  /** Only an approval is told while the wave still shows. */
  isApproved?: boolean;
  /** Opens what follows, once the wave has ended. */
  goOn: () => unknown;
  /** What the form that was sent says at its field. */
  refusal?: TaxIdRefusedError;
};

const USUAL_WAIT_MS = 15 * ONE_SEC_IN_MS;

interface Options {
  logger: Pick<Logger, 'error'>;
  /** What the log says of every failure, where reports go by words of the flow's own. */
  failureLog?: string;
  color?: ColorKey;
  /** Of a failure's message. */
  product?: ProductName;
  sendingText?: string;
  /** Said of an approval. */
  finishedText?: string;
  /** Said of a wait that takes longer. */
  waitingText?: string;
  /** The application is in, but its answer takes longer than anybody would wait for it. */
  onTimedOut: () => unknown;
}

/**
 * Gives a function that covers the page with the wave until a submission has come to an end. After a
 * failure the page is as it was.
 */
export function useSubmissionWave(options: Options) {
  const {
    logger,
    failureLog,
    onTimedOut,
    color = 'productCashPrimary',
    product,
    sendingText = templateTs1('onboardBankingSubmittingText'),
    waitingText = templateTs1('processing'),
    finishedText = templateTs1('onboardBankingApprovedText'),
  } = options;
  const { showWaveLoader, setWaveLoaderFinishedText, hideWaveLoader } = useWaveLoader();
  const dispatch = useAppDispatch();

  const endingOfFailure = (err: unknown): Ending => {
    const reason = isClientError(err) ? err.message : 'Submit application failed';
    logger.error(failureLog ?? reason, { err });
    if (err instanceof PollingError) {
      // Whoever has left the page meanwhile is somewhere else.
      return { goOn: err.type === 'UNINITIALIZED' ? () => {} : onTimedOut };
    }
    if (err instanceof TaxIdRefusedError) return { goOn: () => {}, refusal: err };
    return { goOn: () => dispatch(showErrorModal({ ...explainUnsent(err), product })) };
  };

  return async (submit: () => Promise<Ending>): Promise<void> => {
    const show = (loadingText: string) => showWaveLoader({ loadingText, finishedText, color });
    show(sendingText);
    const longer = () => show(waitingText);
    const timer = setTimeout(longer, USUAL_WAIT_MS);
    const { isApproved = false, goOn, refusal } = await submit().catch(endingOfFailure);
    clearTimeout(timer);
    if (!isApproved) setWaveLoaderFinishedText('');
    await new Promise<void>((resolve) => {
      hideWaveLoader(() => {
        goOn();
        resolve();
      });
    });
    if (refusal) throw refusal;
  };
}
