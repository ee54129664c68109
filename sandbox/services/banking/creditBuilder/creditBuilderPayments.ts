import { addDays, endOfDay } from 'date-fns';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toDollars } from '../../../framework/money.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { book } from '../ledger/ledger.ts';
import { linkedAccountsOf, takeFromBank } from '../outside/linkedAccounts.ts';
import { requireUsableCard } from '../outside/walletDevices.ts';
import {
  checkingOf,
  pocketOf,
  requireAmount,
  requireFunds,
  requirePocket,
} from '../pockets/pockets.ts';
import {
  type CreditBuilder,
  centsLeft,
  centsPaid,
  centsSaved,
  creditBuildersOf,
  dueDateOf,
  INSTALLMENTS,
  isClosed,
  isCompleted,
  MONTHLY_CENTS,
  monthsPaid,
  record,
  requirePayable,
} from './creditBuilders.ts';

type Paid = { cents: number; from?: string; kind?: string };

export function receive(customer: Customer, account: CreditBuilder, paid: Paid) {
  record(customer, account, paid);
  if (isCompleted(account)) planPayout(customer, account);
}

const BOOKING = {
  description: 'Credit builder',
  category: 'Transfer',
  trn_code: TRN_CODE.CREDIT_BUILDER_PAYMENT,
};

export function payFromPocket(
  customer: Customer,
  account: CreditBuilder,
  { pocketId, amount, kind }: { pocketId: string; amount: number; kind?: string },
) {
  const pocket = requirePocket(customer, pocketId);
  const cents = requireFunds(pocket, amount);
  requirePayable(account, cents);
  book(customer, pocket, {
    ...BOOKING,
    client_display: { title: 'Credit builder payment' },
    cents: -cents,
  });
  receive(customer, account, { cents, from: pocket.name, kind });
}

/** Takes a day, as between banks. */
export function payFromBank(
  customer: Customer,
  account: CreditBuilder,
  { accountId, amount, kind }: { accountId: string; amount: number; kind?: string },
) {
  const cents = requireAmount(amount);
  requirePayable(account, cents);
  const from = takeFromBank(customer, accountId, cents).display_name;
  const payment = record(customer, account, { cents, from, kind, isOnItsWay: true });
  plan(customer, addDays(customer.clock.now(), 1).getTime(), () => {
    payment.isOnItsWay = false;
    if (isCompleted(account)) planPayout(customer, account);
  });
}

/** Pays on its day what nobody has paid before; an account that can't pay leaves it open. */
function payByItself(customer: Customer, account: CreditBuilder, month: number) {
  const { autoPay } = account;
  if (!autoPay || account.canceled || centsPaid(account) >= (month + 1) * MONTHLY_CENTS) return;
  const { sourceId } = autoPay;
  const cents = Math.min(autoPay.cents, centsLeft(account));
  const payment = { amount: toDollars(cents), kind: 'AUTOPAY_PAYMENT' };
  const isBank = linkedAccountsOf(customer).some((one) => one.linked_account_id === sourceId);
  try {
    if (isBank) payFromBank(customer, account, { ...payment, accountId: sourceId });
    else if (pocketOf(customer, sourceId)) {
      payFromPocket(customer, account, { ...payment, pocketId: sourceId });
    } else {
      const from = requireUsableCard(customer, sourceId).info.display_name;
      receive(customer, account, { cents, from, kind: payment.kind });
    }
  } catch {
    record(customer, account, { cents, kind: 'FAILED_AUTOPAY_PAYMENT' });
  }
}

const UNTIL_PAYOUT_MS = 3 * DAY_IN_MS;

/** What was saved goes back to the customer, to checking unless they chose another account. */
function payOut(customer: Customer, account: CreditBuilder) {
  const cents = centsSaved(account);
  const chosen = account.payoutTo?.payment_source_id;
  const pocket = chosen ? pocketOf(customer, chosen) : checkingOf(customer);
  if (pocket) {
    const client_display = { title: 'Credit builder payout' };
    book(customer, pocket, { ...BOOKING, client_display, cents });
  }
  record(customer, account, { cents, kind: 'PAYOUT', from: pocket?.name });
  account.payoutStatus = 'COMPLETED';
}

export function planPayout(customer: Customer, account: CreditBuilder) {
  plan(customer, customer.clock.now() + UNTIL_PAYOUT_MS, () => {
    if (!account.payoutStatus) payOut(customer, account);
  });
}

/** What was saved there goes back to the customer. */
function close(customer: Customer, account: CreditBuilder, reason: string) {
  account.canceled = { reason, at: new Date(customer.clock.now()) };
  planPayout(customer, account);
}

/** The app tells customers so with each late payment. */
const DAYS_UNTIL_CLOSED = 10;

function planAccount(customer: Customer, account: CreditBuilder) {
  if (isCompleted(account)) planPayout(customer, account);
  account.dueDates.forEach((dueAt, month) => {
    plan(customer, endOfDay(addDays(dueAt, DAYS_UNTIL_CLOSED)).getTime(), () => {
      if (isClosed(account) || monthsPaid(account) > month) return;
      close(customer, account, 'UNPAID_BALANCE');
    });
    // Who turns autopay on only that day is in time, too.
    const at = endOfDay(dueAt).getTime();
    if (at > customer.clock.now()) plan(customer, at, () => payByItself(customer, account, month));
  });
}

/** What happens to the accounts by itself. */
export const planCreditBuilders = (customer: Customer) => {
  for (const account of creditBuildersOf(customer)) planAccount(customer, account);
};

/** Opens an account, which pays itself by the account given. */
export function startCreditBuilder(customer: Customer, id: string, autoPaySourceId?: string) {
  const openedAt = new Date(customer.clock.now());
  const account: CreditBuilder = {
    id,
    openedAt,
    dueDates: Array.from({ length: INSTALLMENTS }, (_, month) => dueDateOf(openedAt, month)),
    payments: [],
    autoPay: autoPaySourceId ? { sourceId: autoPaySourceId, cents: MONTHLY_CENTS } : undefined,
  };
  creditBuildersOf(customer).push(account);
  planAccount(customer, account);
}

export type CreditBuilderChange = {
  /** So many more monthly payments are made. */
  payments?: number;
  /** Closes the account for this reason. */
  cancellationReason?: string;
  payoutStatus?: CreditBuilder['payoutStatus'];
};

/** What tests and developers change of the accounts from outside. */
export function changeCreditBuilders(customer: Customer, change: CreditBuilderChange) {
  const { payments = 0, cancellationReason, payoutStatus } = change;
  for (const account of creditBuildersOf(customer)) {
    for (let paid = 0; paid < payments; paid++)
      receive(customer, account, { cents: MONTHLY_CENTS });
    if (cancellationReason) close(customer, account, cancellationReason);
    if (payoutStatus === 'COMPLETED') payOut(customer, account);
    else if (payoutStatus) account.payoutStatus = payoutStatus;
  }
}
