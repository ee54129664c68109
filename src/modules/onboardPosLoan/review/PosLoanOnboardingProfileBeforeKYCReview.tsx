import { useLazySelector } from '@/core/store/hooks';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { WorkingPage } from '../WorkingPage';

/** What is reviewed is what the lender has. */
export function PosLoanOnboardingProfileBeforeKYCReview() {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const { open, openError, readProfile } = useNextPosLoanPage();
  return (
    <WorkingPage
      task={async () => {
        try {
          await readProfile(getPosLoanId() ?? '');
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
