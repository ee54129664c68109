import { randomUUID } from 'node:crypto';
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
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';

/** The kinds of loan that the app has pages for. */
type Stage = 'running' | 'late' | 'paid off' | 'paused' | 'pending' | 'refunded' | 'in collection';

type Purchase = {
  name: string;
  /** Of each payment. */
  cents: number;
  payments: number;
  paid: number;
  stage?: Stage;
};

const PURCHASES: Partial<Record<Situation, Purchase[]>> = {
  everything: [
    { name: 'Patio set', cents: 57_35, payments: 6, paid: 4 },
    { name: 'Tablet', cents: 44_90, payments: 6, paid: 1 },
    { name: 'Car seat', cents: 49_00, payments: 3, paid: 3, stage: 'paid off' },
  ],
  'overdue loan': [{ name: 'Television', cents: 66_20, payments: 6, paid: 3, stage: 'late' }],
};

const STATES = {
  running: 'NORMAL',
  late: 'DELINQUENT',
  'paid off': 'SETTLED',
  paused: 'PAUSED',
  pending: 'PENDING',
  refunded: 'REFUNDED',
  'in collection': 'DEBT_COLLECTION',
} as const satisfies Record<Stage, PayLaterLoanWithSchedule['state']>;

const DAY_MS = 24 * 60 * 60 * 1000;
const DAYS_LATE = 8;
const MONTH_DAYS = 30;

/** A loan of the lender's books. What is owed follows from what was paid. */
class LenderLoan {
  readonly id: string;
  readonly #customer: Customer;
  readonly #purchase: Purchase;
  readonly #openedAt: number;
  #paidCents: number;
  #autopay?: PayLaterPaymentMethod;
  #answers = new Map<string, LoanPaymentReply>();

  constructor(customer: Customer, purchase: Purchase, index: number) {
    this.id = `loan.${index + 1}`;
    this.#customer = customer;
    this.#purchase = purchase;
    this.#paidCents = purchase.cents * purchase.paid;
    const late = purchase.stage === 'late' || purchase.stage === 'in collection' ? DAYS_LATE : -12;
    this.#openedAt = customer.clock.now() - (MONTH_DAYS * (purchase.paid + 1) + late) * DAY_MS;
  }

  get #totalCents() {
    return this.#purchase.cents * this.#purchase.payments;
  }

  get #owedCents() {
    return this.#totalCents - this.#paidCents;
  }

  /** How many whole payments are in. */
  get #paidPayments() {
    return Math.floor(this.#paidCents / this.#purchase.cents);
  }

  /** The rest of a payment that is partly paid already. */
  get #dueCents() {
    const { cents } = this.#purchase;
    return Math.min(this.#owedCents, cents - (this.#paidCents % cents));
  }

  get #stage(): Stage {
    const { stage = 'running', paid } = this.#purchase;
    if (stage === 'refunded' || this.#owedCents > 0) {
      return stage === 'late' && this.#paidPayments > paid ? 'running' : stage;
    }
    return 'paid off';
  }

  #dayOf(payment: number): string {
    const time = this.#openedAt + payment * MONTH_DAYS * DAY_MS;
    return new Date(time).toISOString().slice(0, 10);
  }

  #schedule(): LoanScheduleItem[] {
    const { payments, cents } = this.#purchase;
    const stage = this.#stage;
    const next = this.#paidPayments + 1;
    return Array.from({ length: payments }, (_, index) => {
      const number = index + 1;
      const isLate = number === next && (stage === 'late' || stage === 'in collection');
      const status =
        number < next ? 'SETTLEMENT_CONFIRMED' : isLate ? 'OVERDUE_PAYMENT' : 'UPCOMING_PAYMENT';
      return {
        item_id: `${this.id}-${number}`,
        status,
        date: this.#dayOf(number),
        amount: toDollars(number === next ? this.#dueCents : cents),
      };
    });
  }

  read(accountId: string): PayLaterLoanWithSchedule {
    const { name, payments } = this.#purchase;
    const stage = this.#stage;
    const isOpen = stage !== 'paid off' && stage !== 'refunded';
    const due = toDollars(this.#dueCents);
    const isLate = stage === 'late' || stage === 'in collection';
    return {
      loan_id: this.id,
      account_id: accountId,
      partner_loan_id: `VL-${73_104 + (Number(this.id.slice(5)) - 1) * 211}`,
      loan_name: name,
      state: STATES[stage],
      ...(stage === 'paused' && { pause_reason: 'OTHER' as const }),
      is_rolled_over: false,
      ...(isLate && { days_past_due: DAYS_LATE }),
      ...(isOpen && { due_amount: due, due_date: this.#dayOf(this.#paidPayments + 1) }),
      purchase_total: toDollars(this.#totalCents),
      remaining_balance: toDollars(isOpen ? this.#owedCents : 0),
      progress_percentage: Math.round((100 * this.#paidCents) / this.#totalCents),
      apr: 14.99,
      number_of_payments: payments,
      order_reference: `GRV-${88_120_031 + Number(this.id.slice(5))}`,
      loan_created_at: new Date(this.#openedAt).toISOString(),
      ...(stage === 'paid off' && { loan_settled_at: `${this.#dayOf(payments)}T12:00:00.000Z` }),
      actions: isOpen && stage !== 'pending' ? ['REPORT_RETURN', 'DISPUTE'] : [],
      autopay_enabled: this.#autopay !== undefined,
      ...(this.#autopay && { autopay_amount: due, autopay_details: detailsOf(this.#autopay) }),
      schedule: this.#schedule(),
    };
  }

  settlementOptions(): SettlementOption[] {
    if (this.#owedCents <= 0 || this.#stage === 'paused' || this.#stage === 'pending') return [];
    const isLate = this.#stage === 'late' || this.#stage === 'in collection';
    const next = { id: isLate ? 'due-now' : 'next', cents: this.#dueCents };
    const all = { id: 'all', cents: this.#owedCents };
    return (next.cents === all.cents ? [all] : [next, all]).map(({ id, cents }) => ({
      settlement_option_id: `${this.id}-${id}`,
      type: id === 'all' ? 'FULL_BALANCE' : id === 'next' ? 'NEXT_PAYMENT' : 'DUE_NOW',
      amount: toDollars(cents),
    }));
  }

  /** The same key again gets the same answer, and nothing is paid twice. */
  pay({ settlement_option_id, payment_method, idempotency_key }: LoanPaymentBody) {
    const known = this.#answers.get(idempotency_key);
    if (known) return known;
    const option = this.settlementOptions().find(
      (candidate) => candidate.settlement_option_id === settlement_option_id,
    );
    if (!option) throw typeError(409, 'SETTLEMENT_OPTION_GONE');
    const reply = answerTo(payment_method as PayLaterPaymentMethod);
    if (reply.status === 'SUCCESS') this.#paidCents += Math.round(option.amount * 100);
    this.#answers.set(idempotency_key, reply);
    return reply;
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

const detailsOf = (method: PayLaterPaymentMethod) =>
  method.device_type === 'CARD'
    ? {
        display_name: `${method.display_name} ${method.last_4}`,
        card: { last_digits: method.last_4, brand: method.brand ?? ('VISA' as const) },
      }
    : {
        display_name: `${method.institution_name} ${method.account_number_last_4}`,
        bank_account: {
          last_digits: method.account_number_last_4,
          bank_name: method.institution_name,
        },
      };

/** A card that ends in 0002 is declined by its bank. */
function answerTo(method: PayLaterPaymentMethod): LoanPaymentReply {
  return method.device_type === 'CARD' && method.last_4 === '0002'
    ? {
        status: 'FAILED',
        reason_title: 'Your card was declined',
        reason_text:
          'No money was taken. Try another card, or call the bank that gave you this one.',
      }
    : { status: 'SUCCESS' };
}

/** What may pay: one of each holder to begin with, then what the customer adds. */
export const paymentMethodsOf = perCustomer((): PayLaterPaymentMethod[] => [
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
]);

export function addPaymentMethod(
  customer: Customer,
  method:
    | { device_type: 'CARD'; last_4: string; display_name: string }
    | { device_type: 'BANK_ACCOUNT'; account_number_last_4: string; institution_name: string },
) {
  const financial_device_id = `device-${randomUUID()}`;
  paymentMethodsOf(customer).push({ type: 'TAMLO', financial_device_id, ...method });
  return { financial_device_id };
}

/** What the customer bought at the partner's stores. These loans aren't pockets of the bank. */
export const payLaterLoansOf = perCustomer((customer) =>
  (PURCHASES[customer.situation] ?? []).map(
    (purchase, index) => new LenderLoan(customer, purchase, index),
  ),
);
