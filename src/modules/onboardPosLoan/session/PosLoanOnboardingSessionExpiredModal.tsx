import { LoanExpiredDialog } from '@/components/posLoan/ending/LoanDialogs';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';

export function PosLoanOnboardingSessionExpiredModal() {
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  return <LoanExpiredDialog onLeave={() => exitOnboarding()} />;
}
