import { randomUUID } from 'node:crypto';
import { addDays } from 'date-fns';
import type { CardLoanPaymentStatus } from '@/domain/loans/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { plan } from '../calendar.ts';
import { book } from '../ledger/ledger.ts';
import { takeFromBank } from '../outside/linkedAccounts.ts';
import { requireUsableCard } from '../outside/walletDevices.ts';
import { requireAmount, requireFunds, requirePocket } from '../pockets/pockets.ts';
import { OUTCOME, outcomeOf, refuseForRisk } from '../transfers/outcomes.ts';
import { centsOf, type Loan, type LoanPayment, requireLoan } from './loans.ts';

/** A card's bank takes a moment to decide. */
const CARD_DECISION_MS = 1500;

/** What the loan's account shows: money on its way hasn't lowered it yet. */
export const centsLeft = ({ installments, lateFeeCents }: Loan): number =>
  installments.reduce((left, { cents, paidCents }) => left + cents - paidCents, lateFeeCents);

/** Nobody pays more than is left once all that is on its way has arrived. */
function requirePayable(loan: Loan, amount: number): number {
  const cents = requireAmount(amount);
  const onItsWay = centsOf(loan.payments.filter(({ isOnItsWay }) => isOnItsWay));
  if (cents > centsLeft(loan) - onItsWay) throw typeError(422, 'OVERPAID');
  return cents;
}

/** Pays what is due first; of the last payment that it reaches maybe only a part, and fees at the end. */
function payOff(loan: Loan, cents: number) {
  let left = cents;
  for (const installment of loan.installments) {
    const paid = Math.min(left, installment.cents - installment.paidCents);
    installment.paidCents += paid;
    left -= paid;
  }
  loan.lateFeeCents -= left;
}

type Paid = Pick<LoanPayment, 'cents' | 'from' | 'sourceType'> & Partial<LoanPayment>;

function record(customer: Customer, loan: Loan, paid: Paid): LoanPayment {
  const at = new Date(customer.clock.now());
  const payment = { id: `loan-payment-${randomUUID()}`, at, kind: 'PAYMENT', ...paid };
  loan.payments.push(payment);
  return payment;
}

function receive(customer: Customer, loan: Loan, paid: Paid) {
  record(customer, loan, paid);
  payOff(loan, paid.cents);
}

export function payLoanFromPocket(customer: Customer, loan: Loan, pocketId: string, paid: number) {
  const pocket = requirePocket(customer, pocketId);
  requireFunds(pocket, paid);
  const cents = requirePayable(loan, paid);
  const sourceType = 'POS_LOAN_REPAYMENT_INTRABANK';
  book(customer, pocket, {
    description: loan.name,
    category: 'Loan payment',
    trn_code: TRN_CODE.LOAN_PAYMENT,
    source_type: sourceType,
    cents: -cents,
  });
  receive(customer, loan, { cents, from: pocket.name, sourceType });
}

export function payLoanFromBank(customer: Customer, loan: Loan, accountId: string, paid: number) {
  const cents = requirePayable(loan, paid);
  const sourceType = 'POS_LOAN_REPAYMENT_ACH';
  const from = takeFromBank(customer, accountId, cents).display_name;
  const payment = record(customer, loan, { cents, from, sourceType, isOnItsWay: true });
  plan(customer, addDays(customer.clock.now(), 1).getTime(), () => {
    payment.isOnItsWay = false;
    payOff(loan, cents);
  });
}

/** By a card that its bank doesn't decline. */
export function payLoanFromCard(customer: Customer, loan: Loan, deviceId: string, paid: number) {
  const from = requireUsableCard(customer, deviceId).info.display_name;
  const cents = requirePayable(loan, paid);
  receive(customer, loan, { cents, from, sourceType: 'POS_LOAN_REPAYMENT_DEBIT' });
}

const cardPaymentsOf = perCustomer(() => new Map<string, CardLoanPaymentStatus>());

const CARD_ENDINGS: Record<number, CardLoanPaymentStatus> = {
  [OUTCOME.NO_FUNDS]: 'FAILED',
  [OUTCOME.ISSUER_DECLINE]: 'FAILED',
  [OUTCOME.NETWORK_DECLINE]: 'NETWORK_DECLINE',
  [OUTCOME.PUSH_TIMEOUT]: 'UNKNOWN',
};

export const loanPaymentCommands = [
  bankingCommand('DEBIT_CARD_TO_LOAN_START_PAYMENT', ({ customer, body }) => {
    const loan = requireLoan(customer, body.pocket_id);
    const card = requireUsableCard(customer, body.payment_token.device_id);
    const cents = requirePayable(loan, body.amount);
    refuseForRisk(body.amount);
    const id = `loan-payment-${body.idempotency_key}`;
    const statuses = cardPaymentsOf(customer);
    statuses.set(id, 'PENDING');
    plan(customer, customer.clock.now() + CARD_DECISION_MS, () => {
      const status = CARD_ENDINGS[outcomeOf(body.amount)] ?? 'COMPLETED';
      statuses.set(id, status);
      const from = card.info.display_name;
      const paid = { id, cents, from, sourceType: 'POS_LOAN_REPAYMENT_DEBIT' };
      if (status === 'COMPLETED') receive(customer, loan, paid);
    });
    return { debit_card_payment_id: id };
  }),
];

export const loanPaymentRoutes: Route[] = [
  get<{ status: CardLoanPaymentStatus }>(
    '/debit-card-payments/:paymentId/status',
    ({ customer, params }) => {
      const status = cardPaymentsOf(customer).get(params.paymentId ?? '');
      if (!status) throw notFound('PAYMENT_NOT_FOUND');
      return { status };
    },
  ),
];
