import { addDays, addMonths, subMonths } from 'date-fns';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import type { Customer, Situation } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { timeInSeries } from '../../../framework/bankTime.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { checkingOf } from '../pockets/pockets.ts';

export const INSTALLMENTS = 12;
export const MONTHLY_CENTS = 25_00;

type Payment = {
  id: string;
  at: Date;
  cents: number;
  /** As the ledger calls it, such as "AUTOPAY_PAYMENT". */
  kind: string;
  /** The account that paid, or was paid. */
  from?: string;
  /** Between banks money takes a day. */
  isOnItsWay?: boolean;
};

export type CreditBuilder = {
  id: string;
  openedAt: Date;
  /** Of each monthly payment. */
  dueDates: Date[];
  /** The latest first. */
  payments: Payment[];
  autoPay?: { sourceId: string; cents: number };
  /** The account that gets what is saved here in the end. */
  payoutTo?: CreditBuilderPocket['payout_destination'];
  payoutStatus?: 'COMPLETED' | 'FAILED';
  canceled?: { reason: string; at: Date };
  /** Putting money aside for it is offered once. */
  hasSetAside?: boolean;
};

type Terms = {
  paid: number;
  /** From today to the first payment that is open; less than 0 when it is overdue. */
  nextInDays: number;
  isPaidByHand?: boolean;
};

const USUAL: Terms = { paid: 5, nextInDays: 6 };

const TERMS: Partial<Record<Situation, Terms>> = {
  'credit builder overdue': { paid: 4, nextInDays: -3, isPaidByHand: true },
  'credit builder at risk': { paid: 7, nextInDays: 4 },
  'credit builder completed': { paid: INSTALLMENTS, nextInDays: 25 },
};

const termsOf = ({ situation }: Customer) => TERMS[situation] ?? USUAL;

/** The first payment, whose number is 0, is due a month after the account is opened. */
export const dueDateOf = (openedAt: number | Date, payment: number): Date =>
  timeInSeries(openedAt, { months: 1 }, payment + 1);

function openCreditBuilder(
  customer: Customer,
  id: string,
  { paid, nextInDays, isPaidByHand }: Terms,
): CreditBuilder {
  const next = addDays(customer.clock.now(), nextInDays);
  const dueDates = Array.from({ length: INSTALLMENTS }, (_, month) =>
    addMonths(next, month - paid),
  );
  const checking = checkingOf(customer);
  return {
    id,
    openedAt: subMonths(next, paid + 1),
    dueDates,
    payments: dueDates
      .slice(0, paid)
      .map((at, month) => ({
        id: `${id}-payment-${month + 1}`,
        at,
        cents: MONTHLY_CENTS,
        kind: isPaidByHand ? 'PAYMENT' : 'AUTOPAY_PAYMENT',
        from: checking?.name,
      }))
      .reverse(),
    autoPay:
      checking && !isPaidByHand
        ? { sourceId: checking.pocket_id, cents: MONTHLY_CENTS }
        : undefined,
  };
}

/** One for each credit builder account that the customer holds. */
export const creditBuildersOf = perCustomer((customer): CreditBuilder[] =>
  [customer.enrollments.peek().vantu_credit_builder ?? []]
    .flat()
    .map(({ id }) => openCreditBuilder(customer, id, termsOf(customer))),
);

export const findCreditBuilder = (customer: Customer, id: string | undefined) =>
  creditBuildersOf(customer).find((one) => one.id === id);

export function requireCreditBuilder(customer: Customer, id: string | undefined): CreditBuilder {
  const account = findCreditBuilder(customer, id);
  if (!account) throw notFound('CREDIT_BUILDER_NOT_FOUND');
  return account;
}

const TOTAL_CENTS = INSTALLMENTS * MONTHLY_CENTS;
const PAYMENTS = ['PAYMENT', 'AUTOPAY_PAYMENT'];
const paymentsTo = (account: CreditBuilder) =>
  account.payments.filter(({ kind }) => PAYMENTS.includes(kind));
const sum = (payments: Payment[]) => payments.reduce((total, { cents }) => total + cents, 0);

/** What is on its way is paid for the customer: it lowers what is due and what is left. */
export const centsPaid = (account: CreditBuilder) => sum(paymentsTo(account));
export const centsLeft = (account: CreditBuilder) => TOTAL_CENTS - centsPaid(account);
export const monthsPaid = (account: CreditBuilder) =>
  Math.floor(centsPaid(account) / MONTHLY_CENTS);

/** What is on its way isn't there yet. */
export const centsSaved = (account: CreditBuilder) =>
  sum(paymentsTo(account).filter(({ isOnItsWay }) => !isOnItsWay));

export const isCompleted = (account: CreditBuilder) => centsSaved(account) >= TOTAL_CENTS;

export const isClosed = (account: CreditBuilder) =>
  account.canceled !== undefined || isCompleted(account);

export const hasFinishedCreditBuilder = (customer: Customer) =>
  creditBuildersOf(customer).some(isCompleted);

/** Nobody pays more than the account takes, nor into one that is closed. */
export function requirePayable(account: CreditBuilder, cents: number) {
  if (isClosed(account)) throw typeError(422, 'CREDIT_BUILDER_CLOSED');
  if (cents > centsLeft(account)) throw typeError(422, 'OVERPAID');
}

export function record(
  customer: Customer,
  account: CreditBuilder,
  { kind = 'PAYMENT', ...payment }: Omit<Payment, 'id' | 'at' | 'kind'> & { kind?: string },
): Payment {
  const id = `${account.id}-payment-${account.payments.length + 1}`;
  const entry = { ...payment, kind, id, at: new Date(customer.clock.now()) };
  account.payments.unshift(entry);
  return entry;
}
