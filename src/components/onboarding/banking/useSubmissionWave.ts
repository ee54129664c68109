import { isClientError } from '@/core/errors/ClientError';
import { useWaveLoader } from '@/core/loader/useLoader';
import type { Logger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TaxIdRefusedError } from '@/domain/onboarding/onboardingErrors';
import './strings';

/** What became of a submission. */
type Ending = {
  /** Only an approval is told while the wave still shows. */
  isApproved?: boolean;
  /** Opens what follows, once the wave has ended. */
  goOn: () => unknown;
};

interface Options {
  logger: Pick<Logger, 'error'>;
  /** The application is in, but its answer takes longer than anybody would wait for it. */
  onTimedOut: () => unknown;
}

/**
 * Gives a function that covers the page with the wave until a submission has come to an end. After a
 * failure the page is as it was.
 */
export function useSubmissionWave({ logger, onTimedOut }: Options) {
  const { showWaveLoader, setWaveLoaderFinishedText, hideWaveLoader } = useWaveLoader();
  const dispatch = useAppDispatch();

  const endingOfFailure = (err: unknown): Ending => {
    logger.error(isClientError(err) ? err.message : 'Submit application failed', { err });
    if (err instanceof PollingError) return { goOn: onTimedOut };
    return { goOn: () => dispatch(showErrorModal(explain(err))) };
  };

  return async (submit: () => Promise<Ending>): Promise<void> => {
    showWaveLoader({
      loadingText: templateTs1('onboardBankingSubmittingText'),
      finishedText: templateTs1('onboardBankingApprovedText'),
      color: 'productCashPrimary',
    });
    const { isApproved = false, goOn } = await submit().catch(endingOfFailure);
    if (!isApproved) setWaveLoaderFinishedText('');
    await new Promise<void>((resolve) => {
      hideWaveLoader(() => {
        goOn();
        resolve();
      });
    });
  };
}

/** Nothing where another try may do. */
const explain = (err: unknown) =>
  err instanceof TaxIdRefusedError
    ? {
        headerText: templateTs1('onboardBankingTaxIdRefusedHeader'),
        subheaderText: templateTs1('onboardBankingTaxIdRefusedSubheader'),
      }
    : undefined;
