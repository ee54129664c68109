import { differenceInCalendarDays } from 'date-fns';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { midnightOf } from '../../../framework/bankTime.ts';
import { toDollars } from '../../../framework/money.ts';
import { openPocket } from '../pockets/openPocket.ts';
import { checkingOf, toReply } from '../pockets/pockets.ts';
import {
  type CreditBuilder,
  centsLeft,
  centsPaid,
  centsSaved,
  isClosed,
  MONTHLY_CENTS,
  monthsPaid,
} from './creditBuilders.ts';

/** Dollars. */
export const SET_ASIDE_AMOUNT = 50;

/** Nobody is asked for a payment earlier. */
const DAYS_DUE_AHEAD = 14;

type Summary = NonNullable<CreditBuilderPocket['credit_builder_payment_summary']>;

function summaryOf(customer: Customer, account: CreditBuilder): Summary {
  const today = customer.clock.now();
  const daysUntil = (date: Date) => differenceInCalendarDays(date, today);
  const paid = monthsPaid(account);
  const dueAt = account.dueDates[paid];
  const payments_remaining = Math.max(account.dueDates.length - paid, 0);
  if (!dueAt) {
    return { due_status: 'NONE', payments_remaining, minimum_amount_due: 0 };
  }
  const asked = account.dueDates.filter((date) => daysUntil(date) <= DAYS_DUE_AHEAD).length;
  const openCents = Math.max(asked * MONTHLY_CENTS - centsPaid(account), 0);
  const daysLeft = daysUntil(dueAt);
  return {
    due_status: daysLeft < 0 ? 'OVERDUE' : openCents > 0 ? 'DUE' : 'NONE',
    due_date: midnightOf(dueAt),
    due_payment_offset_days: Math.abs(daysLeft),
    payments_remaining,
    admin_fee_due: 0,
    monthly_fee_due: 0,
    minimum_amount_due: toDollars(openCents),
    remaining_amount: toDollars(centsLeft(account)),
  };
}

/** Checking, unless the customer has chosen another account. */
function payoutOf(customer: Customer, { payoutTo }: CreditBuilder) {
  const checking = checkingOf(customer);
  return (
    payoutTo ??
    (checking && { payment_source: 'Pocket' as const, payment_source_id: checking.pocket_id })
  );
}

export function toCreditBuilderPocket(
  customer: Customer,
  account: CreditBuilder,
): CreditBuilderPocket {
  const { id, openedAt, dueDates, autoPay, canceled } = account;
  const isOver = isClosed(account);
  const saved = account.payoutStatus === 'COMPLETED' ? 0 : centsSaved(account);
  const lastDueAt = dueDates.at(-1) ?? openedAt;
  const summary = summaryOf(customer, account);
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
    auto_pay:
      autoPay && !isOver
        ? { payment_source_id: autoPay.sourceId, amount: toDollars(autoPay.cents) }
        : undefined,
    auto_pay_limits: { minimum_amount: toDollars(MONTHLY_CENTS), maximum_amount: 150 },
    payout_destination: payoutOf(customer, account),
    set_aside_funds: {
      is_eligible: !isOver && !account.hasSetAside,
      amount: SET_ASIDE_AMOUNT,
    },
    credit_builder_payment_summary: summary,
    credit_builder_payment_summary_snapshot: isOver
      ? {
          payments_remaining: summary.payments_remaining,
          due_date: midnightOf(dueDates[monthsPaid(account)] ?? lastDueAt),
          as_of_date: midnightOf(canceled?.at ?? account.payments[0]?.at ?? openedAt),
        }
      : undefined,
    credit_builder_loan_terms: {
      loan_status: canceled ? 'CANCELED' : isOver ? 'COMPLETED' : 'ACTIVE',
      installments: dueDates.length,
      cancellation_reason: canceled?.reason,
      maturity_date: midnightOf(lastDueAt),
      is_admin_fee_processed: true,
      payout_status: isOver ? (account.payoutStatus ?? 'PENDING') : undefined,
      customer_facing_loan_id: `CB-${id.slice(-6)}`,
      accepted_date: midnightOf(openedAt),
    },
  };
}

const TITLES: Record<string, string | undefined> = {
  PAYOUT: 'Credit builder payout',
  FAILED_AUTOPAY_PAYMENT: 'Credit builder payment that failed',
};

export const creditBuilderRowsOf = (account: CreditBuilder): TransactionListTransaction[] =>
  account.payments.map(({ id, at, cents, kind, from, isOnItsWay }) => ({
    trn_id: id,
    sequence_number: 1,
    amount: toDollars(cents),
    is_debit: kind === 'PAYOUT',
    category: 'Credit builder payment',
    date: at.toISOString(),
    description: TITLES[kind] ?? 'Credit builder payment',
    trn_code: TRN_CODE.CREDIT_BUILDER_PAYMENT,
    type: isOnItsWay ? 'PendingTransaction' : 'PostedTransaction',
    source_type: 'LOAN_REPAYMENT_INTRABANK',
    client_display: { description: from && `${kind === 'PAYOUT' ? 'To' : 'From'} ${from}` },
    loan_transaction_type: kind,
    pocket_type: 'CreditBuilderV2',
  }));
