import { addDays, differenceInCalendarDays, subDays } from 'date-fns';
import type {
  CreditCardAccount,
  CreditCardCard,
  CreditCardCardType,
  CreditCardShippingStatus,
} from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { renewOwnCard } from '../wallet/walletCards.ts';
import { autopayOf } from './autopay.ts';
import { startBills, statementOf } from './bills.ts';
import { totalsOf } from './cardTransactions.ts';

/** In dollars. Until the account is fully set up, it runs on less than was approved. */
export type CardLimits = { approved: number; temporary: number };
const LIMITS: CardLimits = { approved: 2500, temporary: 1500 };
/** Nobody who is late gets more. */
const LIMITS_WHEN_LATE: CardLimits = { approved: 1500, temporary: 1500 };
const DAYS_UNTIL_SET_UP = 30;

type OwnCard = Required<CreditCardCard>;

type CardAccount = {
  type: CreditCardCardType;
  limits: CardLimits;
  /** In milliseconds. */
  openedAt: number;
  cards: OwnCard[];
  /** When the card in the customer's purse was ordered, in milliseconds. */
  orderedAt: number;
  canHaveAutopay: boolean;
  isGrovanePlusLinked: boolean;
  /** What tests and developers say of the account. */
  changed: Partial<CreditCardAccount>;
};

/** How long a card takes to be made, and to arrive. */
const DAYS_UNTIL_SHIPPED = 3;
const DAYS_UNTIL_DELIVERED = 8;

const stateOf = perCustomer(
  (customer): CardAccount => ({
    type: 'CASH_REWARDS',
    limits: customer.situation === 'out of money' ? LIMITS_WHEN_LATE : LIMITS,
    openedAt: customer.clock.now(),
    cards: [
      {
        cc_card_id: 'credit-card-physical',
        card_type: 'PHYSICAL',
        card_last_4: '8812',
        // Everybody else's card arrived a moment ago.
        active: cameWith(customer, 'vantu_credit_card'),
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
    orderedAt: subDays(customer.clock.now(), DAYS_UNTIL_DELIVERED + 1).getTime(),
    canHaveAutopay: true,
    isGrovanePlusLinked: false,
    changed: {},
  }),
);

export type CreditCardChange = {
  /** Fields of the account; features that aren't given stay as they are. */
  account?: Partial<CreditCardAccount>;
  /** The card isn't activated yet, and was ordered so many days ago. */
  orderedDaysAgo?: number;
  canHaveAutopay?: boolean;
};

/** What tests and developers change of a credit card from outside. */
export function changeCreditCard(customer: Customer, change: CreditCardChange) {
  const state = stateOf(customer);
  const { account, orderedDaysAgo, canHaveAutopay = state.canHaveAutopay } = change;
  const user_features = { ...state.changed.user_features, ...account?.user_features };
  state.changed = { ...state.changed, ...account, user_features };
  state.canHaveAutopay = canHaveAutopay;
  if (orderedDaysAgo === undefined) return;
  state.orderedAt = subDays(customer.clock.now(), orderedDaysAgo).getTime();
  for (const card of state.cards) card.active = card.card_type === 'VIRTUAL';
}

const isPhysical = ({ card_type }: OwnCard) => card_type === 'PHYSICAL';

/** The card is in the mail from now on. */
export function openCardAccount(customer: Customer, type: CreditCardCardType, limits: CardLimits) {
  const state = stateOf(customer);
  Object.assign(state, { type, limits, openedAt: customer.clock.now() });
  // The shop's own card has no number to pay with elsewhere.
  if (type === 'GROVANE_SPEND') state.cards = state.cards.filter(isPhysical);
  changeCreditCard(customer, { orderedDaysAgo: 0 });
  startBills(customer);
}

export const openedAtOf = (customer: Customer) => stateOf(customer).openedAt;

export const cardsOf = (customer: Customer) => stateOf(customer).cards;

/** Until the one in the mail is activated, the virtual one pays. */
export const payingCardOf = (customer: Customer) =>
  cardsOf(customer).find(({ active, frozen }) => active && !frozen);

export function cardOf(customer: Customer, id = ''): OwnCard {
  const card = cardsOf(customer).find(({ cc_card_id }) => cc_card_id === id);
  if (!card) throw notFound('CARD_NOT_FOUND');
  return card;
}

/** The wallet pays with it from then on, in place of the one that it replaces. */
export function activateCard(customer: Customer, id?: string) {
  const card = cardOf(customer, id);
  card.active = true;
  renewOwnCard(customer, 'credit', card.card_last_4);
}

/** A new number ends otherwise than the one before it. */
const digitsAfter = (digits: string, step: number) =>
  String((Number(digits) + step) % 10_000).padStart(4, '0');

/** The old one pays nothing any more; the new one is on its way. */
export function replaceCard(customer: Customer, id?: string) {
  const card = cardOf(customer, id);
  const state = stateOf(customer);
  const { cards } = state;
  const next: OwnCard = {
    ...card,
    cc_card_id: `${card.cc_card_id}-next`,
    card_last_4: digitsAfter(card.card_last_4, 5308),
    active: false,
    frozen: false,
  };
  cards.splice(cards.indexOf(card), 1, next);
  state.orderedAt = customer.clock.now();
}

/** For the vault, which alone tells the customer the whole number. */
export function renewVirtualCard(customer: Customer): OwnCard {
  const card = cardsOf(customer).find(({ card_type }) => card_type === 'VIRTUAL');
  if (!card) throw notFound('CARD_NOT_FOUND');
  card.card_last_4 = digitsAfter(card.card_last_4, 2718);
  return card;
}

export const canHaveAutopay = (customer: Customer) => stateOf(customer).canHaveAutopay;

export function linkGrovanePlus(customer: Customer) {
  stateOf(customer).isGrovanePlusLinked = true;
}

type Maybe = 'statement' | 'past_due';
/** All but what there may be none of. */
type OwnAccount = Required<Omit<CreditCardAccount, Maybe>> & Pick<CreditCardAccount, Maybe>;

export function cardAccountOf(customer: Customer, id: string): OwnAccount {
  const { balance, pending } = totalsOf(customer);
  const { type, limits, openedAt, changed, isGrovanePlusLinked } = stateOf(customer);
  const isSetUp = addDays(openedAt, DAYS_UNTIL_SET_UP).getTime() <= customer.clock.now();
  const { credit_limit = isSetUp ? limits.approved : limits.temporary } = changed;
  const account: Omit<OwnAccount, 'user_features'> = {
    cc_account_id: id,
    card_type: type,
    credit_limit,
    approved_credit_limit: limits.approved,
    total_balance: toDollars(balance),
    available_credit: toDollars(toCents(credit_limit) - balance - pending),
    pending_transactions: toDollars(pending),
    ...statementOf(customer),
    is_autopay_enrolled: autopayOf(customer) !== undefined,
    is_grovane_plus: isGrovanePlusLinked,
    has_linked_grovane_account: isGrovanePlusLinked,
    ...changed,
  };
  return {
    ...account,
    user_features: {
      can_view_cc_transactions: true,
      can_make_payment: true,
      can_set_up_autopay: true,
      can_link_grv_plus: true,
      can_view_card_switch: true,
      can_activate_card: true,
      can_freeze_card: true,
      can_replace_card: true,
      can_view_virtual_pan: !cardsOf(customer).every(isPhysical),
      can_add_third_party_wallet: true,
      can_view_spend_insights: true,
      can_view_activation_checklist: true,
      can_view_cc_statements: true,
      can_view_past_due_bulletin: account.past_due !== undefined,
      ...changed.user_features,
    },
  };
}

export function requireCredit(customer: Customer, amount: number) {
  if (cardAccountOf(customer, '').available_credit >= amount) return;
  throw typeError(422, 'CREDIT_LIMIT_REACHED');
}

/** Some of it may have been paid on another device meanwhile. Who owes nothing pays ahead. */
export function requireOwed(customer: Customer, amount: number) {
  const { total_balance } = cardAccountOf(customer, '');
  if (total_balance > 0 && total_balance < amount) throw typeError(422, 'OVERPAID');
}

export function shippingOf(customer: Customer): CreditCardShippingStatus {
  const { orderedAt } = stateOf(customer);
  const after = (days: number) => dayOf(addDays(orderedAt, days));
  const days = differenceInCalendarDays(customer.clock.now(), orderedAt);
  return {
    shipment_status:
      days < DAYS_UNTIL_SHIPPED ? 'ORDERED' : days < DAYS_UNTIL_DELIVERED ? 'SHIPPED' : 'ARRIVED',
    open_date: after(0),
    shipment_date: after(DAYS_UNTIL_SHIPPED),
    delivery_date: after(DAYS_UNTIL_DELIVERED),
  };
}
