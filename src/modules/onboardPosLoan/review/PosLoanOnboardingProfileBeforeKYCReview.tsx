import { useLazySelector } from '@/core/store/hooks';
import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { isPosLoanProfileReadyToSubmit } from '@/domain/posLoan/applicationsProfile';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { WorkingPage } from '../WorkingPage';

const LONGEST_WAIT_MS = 10 * ONE_SEC_IN_MS;

/** What is reviewed is what the lender has, who may have the last answers a moment later. */
export function PosLoanOnboardingProfileBeforeKYCReview() {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const { open, openError, readProfile } = useNextPosLoanPage();
  return (
    <WorkingPage
      task={async () => {
        try {
          const read = () => readProfile(getPosLoanId() ?? '');
          const end = Date.now() + LONGEST_WAIT_MS;
          while (!isPosLoanProfileReadyToSubmit(await read()) && Date.now() < end) {
            await delay(HALF_SEC_IN_MS);
          }
          logger.info(
            'Pay Later Onboarding - Success - Get pos loan applications profile before KYC review',
          );
          open({ name: 'PosLoanOnboardingKYCReviewScreen' }, 'alone');
        } catch (error) {
          openError(error, 'Error getting pos loan applications profile before KYC review');
        }
      }}
    />
  );
}
