/*
 * Runs the start of a partner application as the task of a waiting page. The hook supplies both
 * the task and the partner, and the partner only decides the loading text: a POS loan flow gets
 * its own, the others pass undefined.
 */
import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { isPosLoanFlow } from '@/core/products/partner';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getLoadingText } from '@/domain/onboarding/submission/getLoadingText';
import { useStartPartnerApplication } from './useStartPartnerApplication';
import '../strings';

/** Starts the application of those whom a partner sent. */
export function StartPartnerApplicationScreen() {
  const { partner, start } = useStartPartnerApplication();
  return (
    <WaitingStep
      task={start}
      loadingText={
        isPosLoanFlow(partner) ? getLoadingText({ partner, reachedPollingMax: false }) : undefined
      }
      failedTitle={templateTs1('onboardingStartApplicationFailedTitle')}
      testID="start-partner-application"
    />
  );
}
