/*
 * Tells the shopper that the loan belongs to another number, and on closing opens the passwordless
 * start screen.
 */
import { OtherNumberDialog } from '@/components/posLoan/ending/LoanDialogs';
import { useNextPosLoanPage } from '../useNextPosLoanPage';

export function PosLoanOnboardingUnassociatedUserModal() {
  const { open } = useNextPosLoanPage();
  return (
    <OtherNumberDialog
      onClose={() => open({ name: 'PosLoanOnboardingStartPasswordlessScreen' }, 'alone')}
    />
  );
}
