import { randomUUID } from 'node:crypto';
import {
  addDays,
  addMonths,
  differenceInCalendarDays,
  endOfDay,
  parseISO,
  subMonths,
} from 'date-fns';
import type {
  LoanAutopayBody,
  LoanPaymentBody,
  LoanPaymentReply,
  LoanScheduleItem,
  PayLaterLoanWithSchedule,
  PayLaterPaymentMethod,
  SettlementOption,
} from '@/domain/payLater/endpoints';
import type { Customer, Situation } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { usableCardsOf } from '../banking/outside/walletDevices.ts';

/** The kinds of loan that the app has pages for. */
type Stage =
  | 'running'
  | 'late'
  | 'in collection'
  | 'paused'
  | 'returning'
  | 'pending'
  | 'refunded'
  | 'paid off'
  | 'let off'
  | 'canceled';

export type Purchase = {
  name: string;
  /** Of each payment. */
  cents: number;
  payments: number;
  paid: number;
  stage?: Stage;
  isRolledOver?: boolean;
  /** What was paid at once; the payments are for the rest. */
  downPaymentCents?: number;
  /** The store gave some of the price back; the payments are for the rest. */
  refundedCents?: number;
  /** What was agreed on for a loan that is taken now. */
  schedule?: { due_date: string; amount_due: number }[];
  /** Percent. */
  apr?: number;
  /** How the number of the customer's debit card ends that pays it by itself. */
  paidByCard?: string;
};

const PURCHASES: Partial<Record<Situation, Purchase[]>> = {
  everything: [
    { name: 'Patio set', cents: 57_35, payments: 6, paid: 4 },
    { name: 'Tablet', cents: 44_90, payments: 6, paid: 1 },
    { name: 'Car seat', cents: 49_00, payments: 3, paid: 3, stage: 'paid off' },
  ],
  'things have ended': [
    { name: 'Car seat', cents: 49_00, payments: 3, paid: 3, stage: 'paid off' },
  ],
  'two of each': [
    { name: 'Groceries', cents: 31_40, payments: 4, paid: 2 },
    { name: 'Groceries', cents: 28_15, payments: 4, paid: 1 },
  ],
  'out of money': [
    { name: 'Washing machine', cents: 58_90, payments: 6, paid: 1, stage: 'in collection' },
  ],
  'overdue loan': [{ name: 'Television', cents: 66_20, payments: 6, paid: 3, stage: 'late' }],
};

const STATES = {
  running: 'NORMAL',
  late: 'DELINQUENT',
  'paid off': 'SETTLED',
  'let off': 'SETTLED',
  paused: 'PAUSED',
  returning: 'PAUSED',
  pending: 'PENDING',
  refunded: 'REFUNDED',
  'in collection': 'DEBT_COLLECTION',
  canceled: 'CANCELLED',
} as const satisfies Record<Stage, PayLaterLoanWithSchedule['state']>;

const PAYABLE: Stage[] = ['running', 'late', 'in collection'];

const NEXT_IN_DAYS = 12;
const DAYS_LATE = 8;
/** Nobody collects what was missed once. */
const DAYS_UNTIL_COLLECTED = 75;
/** The lender's plans of so many payments run over eight weeks, all others by the month. */
const PAYMENTS_IN_EIGHT_WEEKS = 4;

type Installment = { dueAt: number; cents: number };
/** Banks take a day to move money; what is on its way counts as paid. */
type Payment = {
  cents: number;
  madeAt: number;
  arrivesAt: number;
  method?: PayLaterPaymentMethod;
};

const sum = (parts: { cents: number }[]) => parts.reduce((total, { cents }) => total + cents, 0);

function nextInDays(stage?: Stage): number {
  if (stage === 'in collection') return -DAYS_UNTIL_COLLECTED;
  return stage === 'late' ? -DAYS_LATE : NEXT_IN_DAYS;
}

function installmentsOf({ clock }: Customer, purchase: Purchase): Installment[] {
  const { schedule, stage, cents, payments, paid } = purchase;
  if (schedule) {
    return schedule.map(({ due_date, amount_due }) => ({
      dueAt: parseISO(due_date).getTime(),
      cents: toCents(amount_due),
    }));
  }
  const next = addDays(clock.now(), nextInDays(stage));
  return Array.from({ length: payments }, (_, payment) => {
    const step = payment - paid;
    const dueAt =
      payments === PAYMENTS_IN_EIGHT_WEEKS ? addDays(next, 14 * step) : addMonths(next, step);
    return { dueAt: dueAt.getTime(), cents };
  });
}

/** A loan of the lender's books. What is owed follows from what was paid. */
export class LenderLoan {
  readonly id: string;
  readonly #customer: Customer;
  readonly #purchase: Purchase;
  readonly #installments: Installment[];
  readonly #openedAt: number;
  /** What was paid before the first payment was due. */
  readonly #downPayments: Payment[];
  #payments: Payment[];
  #autopay?: PayLaterPaymentMethod;
  #canceledAt?: number;
  #offered: SettlementOption[] = [];

  constructor(customer: Customer, purchase: Purchase, index: number, payer?: LoanPayer) {
    this.id = `loan.${index + 1}`;
    this.#customer = customer;
    this.#purchase = purchase;
    this.#autopay = payer?.isAutopay ? payer.method : undefined;
    this.#installments = installmentsOf(customer, purchase);
    const now = customer.clock.now();
    const firstDueAt = this.#installments[0]?.dueAt ?? now;
    this.#openedAt = purchase.schedule ? now : subMonths(firstDueAt, 1).getTime();
    const { downPaymentCents: cents = 0 } = purchase;
    const madeAt = this.#openedAt;
    this.#downPayments =
      cents > 0 ? [{ cents, madeAt, arrivesAt: madeAt, method: payer?.method }] : [];
    this.#payments = this.#installments
      .slice(0, purchase.paid)
      .map(({ cents, dueAt }) => ({ cents, madeAt: dueAt, arrivesAt: dueAt }));
    for (const { dueAt } of this.#installments) {
      // Who turns autopay on only that day is in time, too.
      const at = endOfDay(dueAt).getTime();
      if (at > now) plan(customer, at, () => this.#payByItself());
    }
  }

  get #totalCents() {
    return sum(this.#installments);
  }

  get #paidCents() {
    return sum(this.#payments);
  }

  get #allPaid() {
    return [...this.#downPayments, ...this.#payments];
  }

  get #owedCents() {
    return this.#totalCents - this.#paidCents;
  }

  /** What is still to be paid, the rest of a payment that is partly paid already first. */
  get #unpaid(): Installment[] {
    let paid = this.#paidCents;
    return this.#installments.flatMap(({ dueAt, cents }) => {
      const covered = Math.min(cents, paid);
      paid -= covered;
      return covered < cents ? [{ dueAt, cents: cents - covered }] : [];
    });
  }

  get #dueCents() {
    return this.#stage === 'in collection' ? this.#owedCents : (this.#unpaid[0]?.cents ?? 0);
  }

  get #daysLate() {
    const dueAt = this.#unpaid[0]?.dueAt;
    return dueAt ? differenceInCalendarDays(this.#customer.clock.now(), dueAt) : 0;
  }

  get #stage(): Stage {
    const { stage = 'running' } = this.#purchase;
    if (this.#canceledAt !== undefined) return 'canceled';
    if (stage === 'refunded' || stage === 'let off') return stage;
    if (this.#owedCents <= 0) return 'paid off';
    if (stage !== 'running' && stage !== 'late') return stage;
    return this.#daysLate > 0 ? 'late' : 'running';
  }

  get #isOpen() {
    return !['paid off', 'let off', 'refunded', 'canceled'].includes(this.#stage);
  }

  /** What is on its way back to the store isn't reported a second time. */
  get #actions() {
    if (!this.#isOpen || this.#stage === 'pending') return [];
    return this.#stage === 'returning' ? ['DISPUTE'] : ['REPORT_RETURN', 'DISPUTE'];
  }

  /** The id of what pays it by itself, as long as something is owed. */
  get payerId() {
    return this.#isOpen && this.#autopay ? idOf(this.#autopay) : undefined;
  }

  get isNew() {
    return this.#payments.length === 0;
  }

  get isCanceled() {
    return this.#stage === 'canceled';
  }

  /** What the customer still owes on it. */
  get centsLeft() {
    return this.#isOpen ? this.#owedCents : 0;
  }

  #isOnItsWay = ({ arrivesAt }: Payment) => arrivesAt > this.#customer.clock.now();

  /** What was paid, as it was paid, and what is still to come. */
  #schedule(): LoanScheduleItem[] {
    const isLate = this.#stage === 'late' || this.#stage === 'in collection';
    const unpaid = this.#isOpen ? this.#unpaid : [];
    const next = this.#installments.length - unpaid.length + 1;
    const paid = this.#allPaid.map(
      (payment, index): LoanScheduleItem => ({
        item_id: `${this.id}-payment-${index + 1}`,
        status: this.#isOnItsWay(payment) ? 'SETTLEMENT_INITIATED' : 'SETTLEMENT_CONFIRMED',
        date: dayOf(payment.madeAt),
        amount: toDollars(payment.cents),
      }),
    );
    const refund = (cents: number, at: number): LoanScheduleItem[] =>
      cents > 0
        ? [
            {
              item_id: `${this.id}-refund`,
              status: 'CUSTOMER_REFUNDED',
              date: dayOf(at),
              amount: toDollars(cents),
            },
          ]
        : [];
    if (this.#canceledAt !== undefined) {
      return [...paid, ...refund(sum(this.#allPaid), this.#canceledAt)];
    }
    // In collection, all that is owed is asked for at once.
    const asked = this.#stage === 'in collection' ? unpaid.slice(0, 1) : unpaid;
    const due = asked.map(
      ({ dueAt, cents }, index): LoanScheduleItem => ({
        item_id: `${this.id}-due-${next + index}`,
        status: index === 0 && isLate ? 'OVERDUE_PAYMENT' : 'UPCOMING_PAYMENT',
        date: dayOf(dueAt),
        amount: toDollars(index === 0 ? this.#dueCents : cents),
      }),
    );
    return [...refund(this.#purchase.refundedCents ?? 0, this.#openedAt), ...paid, ...due];
  }

  read(accountId: string): PayLaterLoanWithSchedule {
    const { name } = this.#purchase;
    const stage = this.#stage;
    const isOpen = this.#isOpen;
    const due = toDollars(this.#dueCents);
    const isLate = stage === 'late' || stage === 'in collection';
    const downCents = sum(this.#downPayments);
    const totalCents = this.#totalCents + downCents;
    return {
      loan_id: this.id,
      account_id: accountId,
      partner_loan_id: `VL-${73_104 + (Number(this.id.slice(5)) - 1) * 211}`,
      loan_name: name,
      state: STATES[stage],
      ...(stage === 'paused' && { pause_reason: 'OTHER' as const }),
      ...(stage === 'returning' && { pause_reason: 'RETURN' as const }),
      ...(stage === 'let off' && { is_settled_from_hardship: true }),
      is_rolled_over: isLate && this.#purchase.isRolledOver === true,
      is_payment_processing: stage !== 'canceled' && this.#payments.some(this.#isOnItsWay),
      ...(isLate && { days_past_due: this.#daysLate }),
      ...(isOpen && { due_amount: due, due_date: dayOf(this.#unpaid[0]?.dueAt ?? 0) }),
      purchase_total: toDollars(totalCents),
      ...(downCents > 0 && { down_payment_amount: toDollars(downCents) }),
      remaining_balance: toDollars(this.centsLeft),
      progress_percentage: isOpen ? Math.round((100 * sum(this.#allPaid)) / totalCents) : 100,
      apr: this.#purchase.apr ?? 14.99,
      number_of_payments: this.#installments.length,
      order_reference: `GRV-${88_120_031 + Number(this.id.slice(5))}`,
      loan_created_at: new Date(this.#openedAt).toISOString(),
      ...(!isOpen && {
        loan_settled_at: new Date(
          this.#canceledAt ?? this.#payments.at(-1)?.madeAt ?? this.#openedAt,
        ).toISOString(),
      }),
      actions: this.#actions,
      autopay_enabled: this.#autopay !== undefined,
      ...(this.#autopay && { autopay_amount: due, autopay_details: detailsOf(this.#autopay) }),
      schedule: this.#schedule(),
    };
  }

  /** Each reading offers it under new ids, and those of the one before are no longer good. */
  settlementOptions(): SettlementOption[] {
    this.#offered = this.#payable();
    return this.#offered;
  }

  #payable(): SettlementOption[] {
    if (!PAYABLE.includes(this.#stage)) return [];
    const isLate = this.#stage === 'late' || this.#stage === 'in collection';
    const next: SettlementOption = {
      settlement_option_id: randomUUID(),
      type: isLate ? 'DUE_NOW' : 'NEXT_PAYMENT',
      amount: toDollars(this.#dueCents),
    };
    const all: SettlementOption = {
      settlement_option_id: randomUUID(),
      type: 'FULL_BALANCE',
      amount: toDollars(this.#owedCents),
    };
    return next.amount === all.amount ? [all] : [next, all];
  }

  pay({ settlement_option_id, payment_method }: LoanPaymentBody): LoanPaymentReply {
    const option = this.#offered.find(
      (candidate) => candidate.settlement_option_id === settlement_option_id,
    );
    if (!option) throw typeError(409, 'SETTLEMENT_OPTION_GONE');
    const method = payment_method as PayLaterPaymentMethod;
    return this.#take(method, toCents(option.amount));
  }

  #take(method: PayLaterPaymentMethod, cents: number): LoanPaymentReply {
    const reply = charge(this.#customer, method, cents);
    if (reply.status === 'SUCCESS') {
      const madeAt = this.#customer.clock.now();
      const arrivesAt = madeAt + (method.device_type === 'BANK_ACCOUNT' ? DAY_IN_MS : 0);
      this.#payments.push({ cents, madeAt, arrivesAt, method });
      // Good for one payment: the one after it is often as much.
      this.#offered = [];
    }
    return reply;
  }

  /** Pays on its day what nobody has paid before; a card that is declined leaves it open. */
  #payByItself() {
    if (!this.#autopay || !PAYABLE.includes(this.#stage)) return;
    const now = this.#customer.clock.now();
    const cents = sum(this.#unpaid.filter(({ dueAt }) => dueAt <= now));
    if (cents > 0) this.#take(this.#autopay, cents);
  }

  /** Nothing was bought with it: what was paid goes back to where it came from. */
  cancel() {
    if (this.#canceledAt !== undefined) return;
    this.#canceledAt = this.#customer.clock.now();
    this.#autopay = undefined;
    for (const { method, cents } of this.#allPaid) {
      if (method) accountsOf(this.#customer).get(idOf(method))?.giveBack(toDollars(cents));
    }
  }

  setAutopay(body: LoanAutopayBody) {
    if (body.autopay_status === 'AUTOPAY_OFF') {
      this.#autopay = undefined;
      return;
    }
    const id = body.type === 'TAMLO' ? body.financial_device_id : body.funding_source_id;
    const method = paymentMethodsOf(this.#customer).find((candidate) => idOf(candidate) === id);
    if (!method) throw notFound('FUNDING_SOURCE_NOT_FOUND');
    this.#autopay = method;
  }
}

const idOf = (method: PayLaterPaymentMethod) =>
  method.type === 'TAMLO' ? method.financial_device_id : method.funding_source_id;

function detailsOf(method: PayLaterPaymentMethod) {
  const last_digits = method.last_4 ?? method.account_number_last_4 ?? '';
  return method.device_type === 'CARD'
    ? {
        display_name: `${method.display_name} ${last_digits}`,
        card: { last_digits, brand: method.brand ?? ('VISA' as const) },
      }
    : {
        display_name: `${method.institution_name} ${last_digits}`,
        bank_account: { last_digits, bank_name: method.institution_name ?? '' },
      };
}

/** By dollars. */
type PayingAccount = {
  /** Throws where the account holds less. */
  take: (amount: number) => void;
  giveBack: (amount: number) => void;
};

/** The accounts whose balance is known here. Of cards' banks nothing is kept. */
const accountsOf = perCustomer(() => new Map<string, PayingAccount>());

/** A card that ends in 0002 is declined by its bank. */
function charge(
  customer: Customer,
  method: PayLaterPaymentMethod,
  cents: number,
): LoanPaymentReply {
  if (method.device_type === 'CARD' && method.last_4 === '0002') {
    return {
      status: 'FAILED',
      reason_title: 'Your card was declined',
      reason_text: 'No money was taken. Try another card, or call the bank that gave you this one.',
    };
  }
  try {
    accountsOf(customer).get(idOf(method))?.take(toDollars(cents));
  } catch {
    return {
      status: 'FAILED',
      reason_title: 'There isn’t enough in this account',
      reason_text: 'No money was taken. Add money to the account, or pay with another one.',
    };
  }
  return { status: 'SUCCESS' };
}

/** One of each holder. */
const FIRST_METHODS: PayLaterPaymentMethod[] = [
  {
    type: 'VOSTREL',
    funding_source_id: 'vostrel-card',
    device_type: 'CARD',
    last_4: '4471',
    display_name: 'Visa Debit',
    brand: 'VISA',
  },
  {
    type: 'TAMLO',
    financial_device_id: 'device-card',
    device_type: 'CARD',
    last_4: '0002',
    display_name: 'Mastercard Debit',
    brand: 'MASTERCARD',
  },
];

/** The next list doesn't have them yet. */
const unlisted = new WeakSet<PayLaterPaymentMethod>();

/** What may pay: what earlier purchases were paid with, then what the customer adds. */
export const paymentMethodsOf = perCustomer(({ situation }): PayLaterPaymentMethod[] =>
  PURCHASES[situation] ? [...FIRST_METHODS] : [],
);

export function addPaymentMethod(
  customer: Customer,
  method:
    | { device_type: 'CARD'; last_4: string; display_name: string }
    | { device_type: 'BANK_ACCOUNT'; account_number_last_4: string; institution_name: string },
) {
  const financial_device_id = `device-${randomUUID()}`;
  const added: PayLaterPaymentMethod = { type: 'TAMLO', financial_device_id, ...method };
  paymentMethodsOf(customer).push(added);
  unlisted.add(added);
  return { financial_device_id };
}

/** A method that was just added can pay at once, and is listed a moment later. */
export const listPaymentMethods = (customer: Customer) =>
  paymentMethodsOf(customer).filter((method) => !unlisted.delete(method));

/** What the customer bought at the partner's stores. These loans aren't pockets of the bank. */
export const payLaterLoansOf = perCustomer((customer) =>
  loansFor(customer, PURCHASES[customer.situation] ?? []),
);

/** What the lender lends to somebody who owes nothing. */
const LIMIT_CENTS = 750_00;

export const centsToSpend = (customer: Customer) =>
  payLaterLoansOf(customer).reduce((left, loan) => Math.max(left - loan.centsLeft, 0), LIMIT_CENTS);

/** Has bought something, and paid for nothing yet. */
export function isNewToPayLater(customer: Customer): boolean {
  const loans = payLaterLoansOf(customer).filter(({ isCanceled }) => !isCanceled);
  return loans.length > 0 && loans.every(({ isNew }) => isNew);
}

const loansFor = (customer: Customer, purchases: Purchase[]) =>
  purchases.map((purchase, index) => {
    const method = cardEndingIn(customer, purchase.paidByCard);
    return new LenderLoan(customer, purchase, index, method && { method, isAutopay: true });
  });

function cardEndingIn(customer: Customer, digits?: string): PayLaterPaymentMethod | undefined {
  const card = usableCardsOf(customer).find(({ info }) => info.last4 === digits);
  return (
    card && {
      type: 'TAMLO',
      financial_device_id: card.device_id,
      device_type: 'CARD',
      last_4: card.info.last4 ?? '',
      display_name: card.info.display_name ?? 'Debit card',
    }
  );
}

/** Puts other purchases in the place of the customer's own. */
export function changePayLaterLoans(customer: Customer, purchases: Purchase[]) {
  const loans = payLaterLoansOf(customer);
  loans.splice(0, loans.length, ...loansFor(customer, purchases));
  const methods = paymentMethodsOf(customer);
  if (methods.length === 0) methods.push(...FIRST_METHODS);
}

/** What was agreed on to pay a loan with. */
export type LoanPayer = {
  method: PayLaterPaymentMethod;
  isAutopay: boolean;
  account?: PayingAccount;
};

/** One that was taken just now. */
export function addPayLaterLoan(
  customer: Customer,
  purchase: Purchase,
  payer: LoanPayer,
): LenderLoan {
  const { method, account } = payer;
  const methods = paymentMethodsOf(customer);
  if (!methods.some((known) => idOf(known) === idOf(method))) methods.unshift(method);
  if (account) accountsOf(customer).set(idOf(method), account);
  const loans = payLaterLoansOf(customer);
  const loan = new LenderLoan(customer, purchase, loans.length, payer);
  loans.push(loan);
  return loan;
}
