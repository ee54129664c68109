/*
 * Draws a button that lets the shopper start over with another amount, or draws nothing. It
 * compares the loan in the store with the one noted for the till, and leaves the work of a press
 * to useAskForAmount.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { loanAtTill } from '@/domain/posLoan/loansInTab';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectLoanHeld } from '@/domain/posLoan/posLoanSelectors';
import { useAskForAmount } from './useAskForAmount';
import './strings';

/** For whoever named an amount at the till, and hasn't taken the loan yet. */
export function OtherAmountButton() {
  const posLoanId = useAppSelector(selectPosLoanIdV2);
  const held = useAppSelector(selectLoanHeld);
  const askForAmount = useAskForAmount();
  // It needs a loan id, that same loan noted at the till, and no loan held. The check stands after
  // the hooks, which must run on each render.
  if (!posLoanId || loanAtTill.read() !== posLoanId || held !== 'none') return null;
  return (
    <Button
      variant="tertiary"
      color="productLoans"
      onPress={askForAmount}
      analytics={['PosLoanInStoreOtherAmountButton']}
      testID="pos-loan-in-store-other-amount"
    >
      {templateTs1('posLoanInStoreOtherAmount')}
    </Button>
  );
}
