import { typeError } from '../../../framework/ApiError.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { requireUsableCard } from '../outside/walletDevices.ts';
import { requireAmount } from '../pockets/pockets.ts';
import { refuseForRisk } from '../transfers/outcomes.ts';
import { type Loan, requireLoan } from './loans.ts';

/** Pays what is due first; of the last payment that it reaches maybe only a part. */
function payOff(loan: Loan, cents: number) {
  const open = loan.installments.filter(({ isPaid }) => !isPaid);
  if (cents > open.reduce((sum, each) => sum + each.cents, 0)) throw typeError(422, 'OVERPAID');
  let left = cents;
  for (const installment of open) {
    if (left === 0) return;
    const paid = Math.min(left, installment.cents);
    left -= paid;
    const rest = installment.cents - paid;
    if (rest > 0) {
      const place = loan.installments.indexOf(installment);
      loan.installments.splice(place + 1, 0, { ...installment, cents: rest });
    }
    installment.cents = paid;
    installment.isPaid = true;
  }
}

export const loanPaymentCommands = [
  bankingCommand('DEBIT_CARD_TO_LOAN_START_PAYMENT', ({ customer, body }) => {
    requireUsableCard(customer, body.payment_token.device_id);
    const cents = requireAmount(body.amount);
    refuseForRisk(body.amount);
    payOff(requireLoan(customer, body.pocket_id), cents);
    return { debit_card_payment_id: `loan-payment-${body.idempotency_key}` };
  }),
];
