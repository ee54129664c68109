import { useWaveLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** What became of a submission. */
type Ending = {
  /** Only an approval is told while the wave still shows. */
  isApproved?: boolean;
  /** Where it leads; opened once the wave has ended. */
  goOn: () => unknown;
};

/** Gives a function that covers the page with the wave until a submission has come to an end. */
export function useSubmissionWave() {
  const { showWaveLoader, setWaveLoaderFinishedText, hideWaveLoader } = useWaveLoader();

  return async (submission: Promise<Ending>): Promise<void> => {
    showWaveLoader({
      loadingText: templateTs1('onboardBankingSubmittingText'),
      finishedText: templateTs1('onboardBankingApprovedText'),
      color: 'productCashPrimary',
    });
    const { isApproved = false, goOn } = await submission;
    if (!isApproved) setWaveLoaderFinishedText('');
    await new Promise<void>((resolve) => {
      hideWaveLoader(() => {
        goOn();
        resolve();
      });
    });
  };
}
