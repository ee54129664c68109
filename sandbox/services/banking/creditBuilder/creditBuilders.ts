import { addDays, addMonths, differenceInCalendarDays, formatISO, subMonths } from 'date-fns';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { openPocket } from '../pockets/openPocket.ts';
import { checkingOf, toReply } from '../pockets/pockets.ts';

const INSTALLMENTS = 12;
const PAID_AT_FIRST = 5;
export const MONTHLY_CENTS = 25_00;

export type CreditBuilder = {
  id: string;
  openedAt: Date;
  /** Of the payment that is open. */
  dueAt: Date;
  payments: { date: Date; cents: number }[];
};

/** One for each credit builder account that the customer holds. */
export const creditBuildersOf = perCustomer((customer): CreditBuilder[] => {
  const dueAt = addDays(customer.clock.now(), 6);
  return [customer.enrollments.peek().vantu_credit_builder ?? []].flat().map(({ id }) => ({
    id,
    openedAt: subMonths(dueAt, PAID_AT_FIRST + 1),
    dueAt,
    payments: Array.from({ length: PAID_AT_FIRST }, (_, index) => ({
      date: subMonths(dueAt, index + 1),
      cents: MONTHLY_CENTS,
    })),
  }));
});

/** Takes a payment; a whole one ends the month. */
export function payCreditBuilder(customer: Customer, account: CreditBuilder, cents: number) {
  account.payments.unshift({ date: new Date(customer.clock.now()), cents });
  if (cents >= MONTHLY_CENTS) account.dueAt = addMonths(account.dueAt, 1);
}

const monthsPaid = ({ payments }: CreditBuilder) =>
  payments.filter(({ cents }) => cents >= MONTHLY_CENTS).length;

export const hasFinishedCreditBuilder = (customer: Customer) =>
  creditBuildersOf(customer).some((account) => monthsPaid(account) >= INSTALLMENTS);

export function toCreditBuilderPocket(
  customer: Customer,
  account: CreditBuilder,
): CreditBuilderPocket {
  const { id, openedAt, dueAt } = account;
  const toDay = (date: Date) => formatISO(date, { representation: 'date' });
  const daysLeft = differenceInCalendarDays(dueAt, customer.clock.now());
  const payments_remaining = Math.max(INSTALLMENTS - monthsPaid(account), 0);
  const isCompleted = payments_remaining === 0;
  const paysFrom = checkingOf(customer);
  const saved = account.payments.reduce((cents, payment) => cents + payment.cents, 0);
  return {
    ...toReply(
      openPocket(customer, {
        pocket_id: id,
        name: 'Credit builder',
        type: 'CreditBuilderV2',
        balanceCents: saved,
      }),
    ),
    type: 'CreditBuilderV2',
    creation_date: openedAt.toISOString(),
    auto_pay: paysFrom && {
      payment_source_id: paysFrom.pocket_id,
      amount: toDollars(MONTHLY_CENTS),
    },
    auto_pay_limits: { minimum_amount: toDollars(MONTHLY_CENTS), maximum_amount: 150 },
    set_aside_funds: { is_eligible: !isCompleted, amount: 50 },
    credit_builder_payment_summary: {
      due_status: isCompleted ? 'NONE' : daysLeft < 0 ? 'OVERDUE' : 'DUE',
      due_date: isCompleted ? undefined : toDay(dueAt),
      due_payment_offset_days: Math.abs(daysLeft),
      payments_remaining,
      admin_fee_due: 0,
      monthly_fee_due: 0,
      minimum_amount_due: isCompleted ? 0 : toDollars(MONTHLY_CENTS),
    },
    credit_builder_loan_terms: {
      loan_status: isCompleted ? 'COMPLETED' : 'ACTIVE',
      installments: INSTALLMENTS,
      maturity_date: toDay(addMonths(openedAt, INSTALLMENTS)),
      is_admin_fee_processed: true,
      payout_status: isCompleted ? 'PENDING' : undefined,
      customer_facing_loan_id: `CB-${id.slice(-6)}`,
      accepted_date: toDay(openedAt),
    },
  };
}

export const creditBuilderPaymentsOf = ({
  id,
  payments,
}: CreditBuilder): TransactionListTransaction[] =>
  payments.map(({ date, cents }, index) => ({
    trn_id: `${id}-payment-${payments.length - index}`,
    sequence_number: 1,
    amount: toDollars(cents),
    is_debit: false,
    category: 'Credit builder payment',
    date: date.toISOString(),
    description: 'Credit builder payment',
    trn_code: TRN_CODE.CREDIT_BUILDER_PAYMENT,
    type: 'PostedTransaction',
    source_type: 'LOAN_REPAYMENT_INTRABANK',
    client_display: { description: 'From Checking' },
    loan_transaction_type: 'PAYMENT',
    pocket_type: 'CreditBuilderV2',
  }));
