import type {
  LoanActivityItem,
  LoanDisclosure,
  LoanPocket,
  LoanSpendingPower,
  PosLoanVpanStatus,
} from '@/domain/loans/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { Settling } from '../../../framework/Settling.ts';
import { toLoanPocket } from './loanPockets.ts';
import { type Loan, loansOf, requireLoan } from './loans.ts';

const HOUR_IN_MS = 3_600_000;
const CARD_NUMBER_LIFE_MS = 48 * HOUR_IN_MS;

const paymentsOf = (loan: Loan): TransactionListTransaction[] =>
  loan.installments
    .filter(({ isPaid }) => isPaid)
    .map(({ dueAt, cents }, index) => ({
      trn_id: `${loan.id}-payment-${index + 1}`,
      sequence_number: 1,
      amount: toDollars(cents),
      is_debit: false,
      category: 'Loan payment',
      date: dueAt.toISOString(),
      description: `Payment ${index + 1} of ${loan.installments.length}`,
      trn_code: TRN_CODE.LOAN_PAYMENT,
      type: 'PostedTransaction' as const,
      loan_transaction_type: loan.hasAutoPay ? 'AUTOPAY_PAYMENT' : 'PAYMENT',
      pocket_type: 'PosLoan' as const,
    }))
    .reverse();

/** What is to come, then what was, the latest first. */
function activityOf(customer: Customer, loan: Loan): LoanActivityItem[] {
  const now = customer.clock.now();
  const open = loan.installments
    .filter(({ isPaid }) => !isPaid)
    .map(({ dueAt, cents }) => ({
      category: dueAt.getTime() < now ? 'MISSED_PAYMENT' : 'UPCOMING_PAYMENT',
      description: `$${toDollars(cents).toFixed(2)} ${dueAt.getTime() < now ? 'missed' : 'due'}`,
      date: dueAt.toISOString(),
    }))
    .reverse();
  const paid = paymentsOf(loan).map((transaction) => ({
    category: 'PAYMENT',
    description: `$${transaction.amount.toFixed(2)} paid`,
    date: transaction.date,
    details: { transaction },
  }));
  return [...open, ...paid];
}

/** The store's number takes a moment to be made. */
const cardNumbersOf = perCustomer(() => new Map<string, Settling<PosLoanVpanStatus>>());

function cardNumberOf(customer: Customer, loanId: string): Settling<PosLoanVpanStatus> {
  const known = cardNumbersOf(customer).get(loanId);
  if (known) return known;
  const { clock } = customer;
  const number = new Settling<PosLoanVpanStatus>(clock, { status: 'PENDING' });
  const ready: PosLoanVpanStatus = {
    status: 'READY',
    grovane_card_reference_id: '6011042288715530',
    grovane_card_reference_id_expiration: new Date(clock.now() + CARD_NUMBER_LIFE_MS).toISOString(),
    credit_limit: 500,
  };
  number.change(() => ready, { afterReads: 2 });
  number.change((value) => ({ ...value, status: 'EXPIRED' }), { afterMs: CARD_NUMBER_LIFE_MS });
  cardNumbersOf(customer).set(loanId, number);
  return number;
}

export const loanRoutes: Route[] = [
  get<LoanPocket[]>('/loan-pockets', ({ customer, query }) =>
    loansOf(customer)
      .filter(({ isCanceled }) => query.unfiltered === 'true' || !isCanceled)
      .map((loan) => toLoanPocket(customer, loan)),
  ),
  get<TransactionListTransaction[]>('/loan-pockets/:pocketId/transactions', (call) =>
    paymentsOf(requireLoan(call.customer, call.params.pocketId)).slice(
      0,
      Number(call.query.limit ?? 25),
    ),
  ),
  get<LoanSpendingPower>('/pos-loans/spending-power', () => ({ spending_power: 1200 })),
  get<PosLoanVpanStatus>('/pos-loans/:loanId/vpan/status', ({ customer, params }) =>
    cardNumberOf(customer, params.loanId ?? '').read(),
  ),
  get<LoanActivityItem[]>('/pos-loans/:pocketId/activity-with-schedule', ({ customer, params }) =>
    activityOf(customer, requireLoan(customer, params.pocketId)),
  ),
  get<LoanDisclosure[]>('/loan-disclosures', ({ customer }) =>
    loansOf(customer).map(({ id, name }) => ({
      name: `${name} loan agreement`,
      url: `https://documents.vantu.example/${id}.pdf`,
    })),
  ),
];
