import { addDays, formatISO, subDays } from 'date-fns';
import type {
  CreditCardAccount,
  CreditCardAutopay,
  CreditCardCard,
  CreditCardShippingStatus,
} from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { ledgerOf } from './cardTransactions.ts';

const LIMIT = 250_000;
/** Until the customer's income is checked, the account runs on less than was approved. */
const TEMPORARY_LIMIT = 150_000;

type CardAccount = {
  cards: CreditCardCard[];
  autopay?: CreditCardAutopay;
  isGrovanePlusLinked: boolean;
};

/** Whoever has it for long has activated it; with everybody else it arrived a moment ago. */
const isInUse = ({ situation }: Customer) => situation === 'everything';

const stateOf = perCustomer(
  (customer): CardAccount => ({
    cards: [
      {
        cc_card_id: 'credit-card-physical',
        card_type: 'PHYSICAL',
        card_last_4: '8812',
        active: isInUse(customer),
        frozen: false,
      },
      {
        cc_card_id: 'credit-card-virtual',
        card_type: 'VIRTUAL',
        card_last_4: '5309',
        active: true,
        frozen: false,
      },
    ],
    isGrovanePlusLinked: false,
  }),
);

export const cardsOf = (customer: Customer) => stateOf(customer).cards;

export function cardOf(customer: Customer, id = ''): CreditCardCard {
  const card = cardsOf(customer).find(({ cc_card_id }) => cc_card_id === id);
  if (!card) throw notFound('CARD_NOT_FOUND');
  return card;
}

/** The old one pays nothing any more; the new one is on its way. */
export function replaceCard(customer: Customer, id?: string) {
  const card = cardOf(customer, id);
  const { cards } = stateOf(customer);
  const next: CreditCardCard = {
    ...card,
    cc_card_id: `${card.cc_card_id}-next`,
    card_last_4: '4120',
    active: false,
    frozen: false,
  };
  cards.splice(cards.indexOf(card), 1, next);
}

export const autopayOf = (customer: Customer) => stateOf(customer).autopay;

export function setAutopay(customer: Customer, autopay?: CreditCardAutopay) {
  stateOf(customer).autopay = autopay;
}

export function linkGrovanePlus(customer: Customer) {
  stateOf(customer).isGrovanePlusLinked = true;
}

export const dueDateOf = ({ clock }: Customer) =>
  formatISO(addDays(clock.now(), 16), { representation: 'date' });

export function cardAccountOf(customer: Customer, id: string): CreditCardAccount {
  const { balance, pending, statement } = ledgerOf(customer).totals();
  const state = stateOf(customer);
  return {
    cc_account_id: id,
    card_type: 'CASH_REWARDS',
    credit_limit: toDollars(TEMPORARY_LIMIT),
    approved_credit_limit: toDollars(LIMIT),
    total_balance: toDollars(balance),
    available_credit: toDollars(TEMPORARY_LIMIT - balance),
    pending_transactions: toDollars(pending),
    statement: {
      due_date: dueDateOf(customer),
      statement_balance: toDollars(statement),
      minimum_due: toDollars(Math.min(25_00, statement)),
    },
    is_autopay_enrolled: state.autopay !== undefined,
    is_grovane_plus: state.isGrovanePlusLinked,
    has_linked_grovane_account: state.isGrovanePlusLinked,
    user_features: {
      can_view_cc_transactions: true,
      can_make_payment: true,
      can_set_up_autopay: true,
      can_link_grv_plus: true,
      can_view_card_switch: true,
      can_activate_card: true,
      can_freeze_card: true,
      can_replace_card: true,
      can_view_virtual_pan: true,
      can_add_third_party_wallet: true,
      can_view_spend_insights: true,
      can_view_activation_checklist: true,
      can_view_cc_statements: true,
    },
  };
}

export function shippingOf({ clock }: Customer): CreditCardShippingStatus {
  const day = (daysAgo: number) => subDays(clock.now(), daysAgo).toISOString();
  return {
    shipment_status: 'ARRIVED',
    open_date: day(9),
    shipment_date: day(6),
    delivery_date: day(1),
  };
}
