import { useAppDispatch } from '@/core/store/hooks';
import { loanAtTill } from '@/domain/posLoan/loansInTab';
import { beginAnotherPosLoan } from '@/domain/posLoan/posLoanOnboardingSlice';
import { useNextPosLoanPage } from '../useNextPosLoanPage';

/** Gives a function that leaves the application at the till behind, and asks for the amount of another. */
export function useAskForAmount() {
  const dispatch = useAppDispatch();
  const { open } = useNextPosLoanPage();
  return () => {
    loanAtTill.forget();
    dispatch(beginAnotherPosLoan());
    open({ name: 'PosLoanInStoreLoanAmountScreen' }, 'alone');
  };
}
