/*
 * Connects the income page to the loan: the entered income is submitted, and the customer then
 * waits for the lender's decision.
 */
import { IncomeCheckPage } from '@/components/posLoan/prequal/IncomeCheckPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSubmitLoanIncome } from '@/domain/posLoan/inApp/loanSteps';
import { useAwaitDecision } from '../start/useAwaitDecision';
import { useNextLoanPage } from '../useNextLoanPage';
import './strings';

export function PosLoanPrequalIncomeCheckScreen() {
  const submitIncome = useSubmitLoanIncome();
  // The function it returns takes a callback and supplies the posLoanId, so this page needs no
  // loan itself.
  const awaitDecision = useAwaitDecision({
    sendingText: templateTs1('posLoanPrequalSending'),
  });
  const { navigation } = useNextLoanPage();
  return (
    <IncomeCheckPage
      onContinue={(income) => awaitDecision((posLoanId) => submitIncome(posLoanId, income))}
      onLearnMore={() => navigation.navigate('PosLoanIncomeCheckLearnMoreScreen')}
    />
  );
}
