import { randomUUID } from 'node:crypto';
import type {
  BankingDebitCard,
  MarqetaTokenPair,
  PocketVirtualCard,
} from '@/domain/banking/debitCards';
import {
  BUILDER_CARD,
  CardState,
  CardTrackingState,
} from '../../../../src/domain/banking/debitCards.ts';
import type { BankingUserPhysicalCard } from '../../../../src/domain/bankingUser/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { cameWith } from '../../../customers/cameWith.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { Settling } from '../../../framework/Settling.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { checkingOf, type Pocket, pocketsOf } from '../pockets/pockets.ts';

const DAY_MS = 24 * 60 * 60 * 1000;

/** The state of a card that is on its way, or waiting in its envelope. */
export const UNACTIVATED = 'UNACTIVATED';

export const newCard = (
  customer: Customer,
  card_id: string,
  last_four: string,
  daysAgo = 0,
): BankingDebitCard => ({
  card_id,
  state: CardState.Active,
  type: 'PHYSICAL',
  card_product_token: 'vantu_classic',
  created_on: new Date(customer.clock.now() - daysAgo * DAY_MS).toISOString(),
  client_access_token: `${last_four}-${card_id}`,
  card_token: `card-token-${card_id}`,
  last_four,
});

/** One that is mailed now. */
export const orderedCard = (
  ...card: [customer: Customer, card_id: string, last_four: string]
): BankingDebitCard => ({
  ...newCard(...card),
  state: UNACTIVATED,
  shipment: { status: CardTrackingState.Processing },
});

const firstCardId = ({ phone }: Customer) => `card-${phone}`;

/** The card that comes with the account, by mail; who had that before may have got another since. */
function firstCardsOf(customer: Customer): BankingDebitCard[] {
  if (!cameWith(customer, 'vantu_banking')) {
    return [orderedCard(customer, firstCardId(customer), '5309')];
  }
  const first = newCard(customer, firstCardId(customer), '5309', 40);
  if (customer.situation === 'must give last four digits') {
    return [{ ...newCard(customer, firstCardId(customer), '5309', 100), is_temporary: true }];
  }
  if (customer.situation !== 'overdue loan') return [first];
  return [
    first,
    {
      ...newCard(customer, `next-card-${customer.phone}`, '2214', 3),
      state: UNACTIVATED,
      shipment: { status: CardTrackingState.Shipped },
    },
  ];
}

const keptOf = perCustomer(({ clock }) => ({
  cards: new Settling<BankingDebitCard[]>(clock, []),
  /** The account's first card is there, or one from a store takes its place. */
  hasFirst: false,
}));

export function cardsOf(customer: Customer) {
  const kept = keptOf(customer);
  if (!kept.hasFirst && checkingOf(customer)) {
    kept.hasFirst = true;
    kept.cards.change((cards) => [...cards, ...firstCardsOf(customer)]);
  }
  return kept.cards;
}

/** What the customer pays with: the card in their purse or, until one is there, the newest by phone. */
export function payingCardOf(customer: Customer): BankingDebitCard | undefined {
  const cards = cardsOf(customer).peek();
  const lastThatIs = (wanted: string) => cards.findLast(({ state }) => state === wanted);
  return lastThatIs(CardState.Active) ?? lastThatIs(CardState.Blocked) ?? lastThatIs(UNACTIVATED);
}

const MAILED_AFTER_DAYS = 2;
const ARRIVES_AFTER_DAYS = 7;

/** A new card comes nearer day by day. */
const onItsWay =
  ({ clock }: Customer) =>
  (card: BankingDebitCard): BankingDebitCard => {
    const days = (clock.now() - Date.parse(card.created_on)) / DAY_MS;
    if (card.state !== UNACTIVATED || days < MAILED_AFTER_DAYS) return card;
    const { Arrived, Shipped } = CardTrackingState;
    return { ...card, shipment: { status: days < ARRIVES_AFTER_DAYS ? Shipped : Arrived } };
  };

/** Of the card that was ordered last. */
export function physicalCardOf(customer: Customer): BankingUserPhysicalCard {
  const latest = cardsOf(customer)
    .peek()
    .map(onItsWay(customer))
    .toSorted((one, other) => Date.parse(one.created_on) - Date.parse(other.created_on))
    .at(-1);
  if (!latest) return {};
  const isTemporary = cardsOf(customer)
    .peek()
    .some(({ is_temporary, state }) => is_temporary && state !== CardState.Terminated);
  const age = customer.clock.now() - Date.parse(latest.created_on);
  return {
    tracking_state:
      latest.state === UNACTIVATED
        ? (latest.shipment?.status ?? CardTrackingState.Processing)
        : CardTrackingState.Arrived,
    days_since_ordered: Math.floor(age / DAY_MS),
    temporary_card: isTemporary
      ? { is_replacement_requested: latest.state === UNACTIVATED }
      : undefined,
  };
}

/** Who leaves the service desk with a card waits for none by mail. */
export function handOverCard(customer: Customer, lastFour: string) {
  keptOf(customer).hasFirst = true;
  const handedOver = newCard(customer, `desk-card-${customer.phone}`, lastFour);
  cardsOf(customer).change((cards) => [
    handedOver,
    ...cards.filter(({ card_id }) => card_id !== firstCardId(customer)),
  ]);
}

const READS_BEFORE_CARD = 1;

export const storeCardId = (incommId: string) => `store-${incommId}`;

/** A card from a store becomes one of the account's a little after it was linked. */
export function adoptStoreCard(customer: Customer, incommId: string, lastFour: string) {
  const cards = cardsOf(customer);
  keptOf(customer).hasFirst = true;
  cards.change((held) => [newCard(customer, storeCardId(incommId), lastFour), ...held], {
    afterReads: READS_BEFORE_CARD,
  });
}

export const cardCommands = [
  bankingCommand('UPGRADE_TO_BUILDER_CARD', ({ customer, body }) => {
    const { address1, city, state, postal_code } = body.mailing_address ?? {};
    if (!checkingOf(customer)) throw notFound('POCKET_NOT_FOUND');
    if (!address1 || !city || !state || !postal_code) throw typeError(400, 'INVALID_ADDRESS');
    cardsOf(customer).change((cards) => {
      if (cards.some((card) => card.card_product_token === BUILDER_CARD)) return cards;
      const ordered = {
        ...orderedCard(customer, `builder-${customer.phone}`, '7420'),
        card_product_token: BUILDER_CARD,
      };
      return [...cards, ordered];
    });
  }),
];

export const cardsMayLack = [
  'card_product_token',
  'client_access_token',
  'shipment',
  'tracking_state',
  'days_since_ordered',
];

export const cardRoutes: Route[] = [
  get<PocketVirtualCard>('/pocket-virtual-cards/:cardId', ({ customer, params }) => {
    const holds = (pocket: Pocket) => pocket.pocket_virtual_card_id === params.cardId;
    if (!pocketsOf(customer).some(holds)) throw notFound('VIRTUAL_CARD_NOT_FOUND');
    return newCard(customer, `virtual-${customer.phone}`, '7731');
  }),
  get<BankingDebitCard[]>('/cards', ({ customer }) =>
    cardsOf(customer).read().map(onItsWay(customer)),
  ),
  get<BankingDebitCard>('/cards/:cardId', ({ customer, params }) => {
    const card = cardsOf(customer)
      .read()
      .find(({ card_id }) => card_id === params.cardId);
    if (!card) throw notFound('CARD_NOT_FOUND');
    return card;
  }),
  get<MarqetaTokenPair>('/cards/marqeta/onetimeusetoken', ({ customer }) => ({
    one_time_use_token: randomUUID(),
    user_token: `card-user-${customer.phone}`,
  })),
];
