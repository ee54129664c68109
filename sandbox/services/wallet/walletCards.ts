import type { ApplicationAddress } from '@/core/profile/types';
import type { WalletCard, WalletCards, WalletDefaultCard } from '@/domain/wallet/endpoints';
import {
  ASSOCIATE_DISCOUNT_CARD,
  WALLET_BASE_URL,
} from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { CardState } from '../../../src/domain/banking/debitCards.ts';
import { WALLET_PATHS } from '../../../src/domain/wallet/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { perCustomer } from '../../framework/perState.ts';
import { del, get, post, put } from '../../framework/route.ts';
import { Settling } from '../../framework/Settling.ts';
import type { Service } from '../../framework/service.ts';
import { payingCardOf } from '../banking/cards/cards.ts';

const outsideCard = (id: string, card: Partial<WalletCard>): WalletCard => ({
  card_id: `wallet-card-${id}`,
  state: 'ACTIVE',
  card_type: 'DEBIT',
  card_brand: 'VI',
  last_4: '0000',
  ...card,
});

const ownDebitCard: WalletCard = {
  card_id: 'wallet-card-debit',
  state: 'ACTIVE',
  card_brand: 'MC',
  last_4: '5309',
  display_name: 'Tamlo debit card',
  banking_card_product_token: 'vantu_classic',
};

const fairway = outsideCard('fairway', {
  issuer: 'Fairway Bank',
  display_name: 'Fairway Visa',
  last_4: '4417',
  billing_address_token: 'address-fairway',
  order: 2,
});

const ownCreditCard: WalletCard = {
  card_id: 'wallet-card-credit',
  state: 'ACTIVE',
  card_brand: 'MC',
  last_4: '8812',
  issuer: 'Tamlo',
  display_name: 'Tamlo credit card',
  cc_card_type: 'CASH_REWARDS',
};

type Wallet = { cards: Settling<WalletCard[]>; defaultCardId?: string; own: Set<OwnCard> };

/** Whoever has just joined adds their first card. */
const keptOf = perCustomer((customer): Wallet => {
  const cards: WalletCard[] = [];
  if (cameWith(customer, 'vantu_wallet')) cards.push({ ...fairway });
  if (customer.situation === 'two of each') {
    cards.push({ ...fairway, card_id: 'wallet-card-second-fairway', last_4: '2208', order: 3 });
  }
  if (customer.situation === 'everything') {
    cards.push(
      outsideCard('dunmore', {
        issuer: 'Dunmore Credit Union',
        card_brand: 'DI',
        display_name: 'Dunmore Discover',
        last_4: '0862',
        state: 'BLOCKED',
        order: 3,
      }),
      outsideCard('discount', {
        issuer: 'Grovane',
        display_name: 'Associate discount card',
        last_4: '1010',
        card_type: ASSOCIATE_DISCOUNT_CARD,
        order: 4,
      }),
    );
  }
  return {
    cards: new Settling(customer.clock, cards),
    defaultCardId: cards[0]?.card_id,
    own: new Set(),
  };
});

/** The cards of our own accounts come by themselves, whichever was opened first. */
function walletOf(customer: Customer): Wallet {
  const wallet = keptOf(customer);
  const debitCard = payingCardOf(customer);
  if (debitCard) {
    const state = debitCard.state === CardState.Blocked ? 'BLOCKED' : 'ACTIVE';
    receiveOwnCard(wallet, 'debit', { last_4: debitCard.last_four, state });
  }
  if (customer.enrollments.peek().vantu_credit_card) receiveOwnCard(wallet, 'credit');
  return wallet;
}

function receiveOwnCard(wallet: Wallet, kind: OwnCard, fields: Partial<WalletCard> = {}) {
  if (wallet.own.has(kind)) return;
  wallet.own.add(kind);
  const card = { ...OWN_CARDS[kind], ...fields };
  wallet.cards.change((held) => [...held, { ...card, order: held.length + 1 }]);
  wallet.defaultCardId ??= card.card_id;
}

const READS_BEFORE_CARD = 2;
/** This bank takes its time to set up a card. */
const SLOW_CARD = /0005$/;
const READS_BEFORE_SLOW_CARD = 8;

/** For the vault, which takes card numbers in. A new card is found a little later. */
export function addWalletCard(
  customer: Customer,
  card: { last_4: string; billing_address?: ApplicationAddress },
) {
  const { cards } = walletOf(customer);
  const id = `added-${cards.peek().length + 1}-${card.last_4}`;
  if (cards.peek().some(({ last_4, state }) => last_4 === card.last_4 && state !== 'REMOVED')) {
    throw typeError(409, 'CARD_ALREADY_ADDED');
  }
  const added = outsideCard(id, {
    issuer: 'Fairway Bank',
    ...card,
    billing_address_token: `address-${id}`,
  });
  const isSlow = SLOW_CARD.test(card.last_4);
  const state = isSlow ? 'PENDING' : 'ACTIVE';
  cards.change((held) => [...held, { ...added, state, order: held.length + 1 }], {
    afterReads: READS_BEFORE_CARD,
  });
  if (isSlow) {
    const isAdded = ({ card_id, state }: WalletCard) =>
      card_id === added.card_id && state !== 'REMOVED';
    cards.change((held) => held.map((one) => (isAdded(one) ? { ...one, state: 'ACTIVE' } : one)), {
      afterReads: READS_BEFORE_SLOW_CARD,
    });
  }
  return added.card_id;
}

const canPay = ({ state, card_type }: WalletCard) =>
  state === 'ACTIVE' && card_type !== ASSOCIATE_DISCOUNT_CARD;

export function requirePayingCard(customer: Customer, id: string): WalletCard {
  const card = findCard(walletOf(customer).cards.peek(), id);
  if (!canPay(card)) {
    throw typeError(422, 'CARD_UNAVAILABLE');
  }
  return card;
}

function findCard(cards: WalletCard[], id: string | undefined): WalletCard {
  const card = cards.find(({ card_id, state }) => card_id === id && state !== 'REMOVED');
  if (!card) throw notFound('WALLET_CARD_NOT_FOUND');
  return card;
}

function change(customer: Customer, id: string | undefined, fields: Partial<WalletCard>) {
  const { cards } = walletOf(customer);
  const { card_id } = findCard(cards.peek(), id);
  cards.change((held) =>
    held.map((card) => (card.card_id === card_id ? { ...card, ...fields } : card)),
  );
}

function remove(customer: Customer, id: string | undefined) {
  change(customer, id, { state: 'REMOVED' });
  const wallet = walletOf(customer);
  if (wallet.defaultCardId === id) wallet.defaultCardId = undefined;
}

/** The wallet loses the cards that are removed from the linked accounts. */
export function removeLinkedCard(customer: Customer, lastFour: string | undefined) {
  const isLost = ({ last_4, state }: WalletCard) => last_4 === lastFour && state !== 'REMOVED';
  const lost = walletOf(customer).cards.peek().find(isLost);
  if (lost) remove(customer, lost.card_id);
}

const OWN_CARDS = { debit: ownDebitCard, credit: ownCreditCard };
type OwnCard = keyof typeof OWN_CARDS;

const isOfKind = (kind: OwnCard) => (card: WalletCard) =>
  (kind === 'debit' ? card.banking_card_product_token : card.cc_card_type) !== undefined;
const isOwn = (kind: OwnCard) => (card: WalletCard) =>
  card.state !== 'REMOVED' && isOfKind(kind)(card);

/** For our own accounts, whose cards the wallet pays with too. */
export function setOwnCardState(
  customer: Customer,
  kind: OwnCard,
  last_four: string,
  state: WalletCard['state'],
) {
  const isMeant = (card: WalletCard) => isOwn(kind)(card) && card.last_4 === last_four;
  walletOf(customer).cards.change((held) =>
    held.map((card) => (isMeant(card) ? { ...card, state } : card)),
  );
}

/** The card that was activated takes the place of the one before it. */
export function renewOwnCard(customer: Customer, kind: OwnCard, last_four: string) {
  const wallet = walletOf(customer);
  const own = OWN_CARDS[kind];
  const renewed = { ...own, card_id: `${own.card_id}-${last_four}`, last_4: last_four };
  wallet.own.add(kind);
  const replaced = wallet.cards.peek().filter(isOwn(kind));
  if (replaced.some(({ last_4 }) => last_4 === last_four)) return;
  const isReplaced = ({ card_id }: WalletCard) => replaced.some((card) => card.card_id === card_id);
  wallet.cards.change((held) => [
    ...held.map((card): WalletCard => (isReplaced(card) ? { ...card, state: 'REMOVED' } : card)),
    { ...renewed, order: held.length + 1 },
  ]);
  // A lost card is removed at once, and stays the customer's choice until the new one is there.
  const chosen = wallet.cards.peek().find(({ card_id }) => card_id === wallet.defaultCardId);
  if (chosen && isOfKind(kind)(chosen)) wallet.defaultCardId = renewed.card_id;
}

const { CARDS, DEFAULT_CARD, BILLING_ADDRESS, ADD_TO_PARTNER } = WALLET_PATHS;

export const wallet: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${WALLET_BASE_URL}`,
  mayLack: [
    'card_art_front',
    'card_brand',
    'cc_card_type',
    'display_name',
    'order',
    'default_card_id',
  ],
  routes: [
    get<Partial<WalletCards>>(CARDS, ({ customer, query }) => {
      const cards = walletOf(customer)
        .cards.read()
        .filter(({ state }) => query.include_removed === 'true' || state !== 'REMOVED')
        // An address is told only with its card.
        .map(({ billing_address: _, ...card }) => card);
      // Of an empty wallet there is nothing to tell.
      return cards.length > 0 ? { cards } : {};
    }),
    get<WalletCard>(`${CARDS}/:id`, ({ customer, params }) => {
      const card = findCard(walletOf(customer).cards.read(), params.id);
      const { home_address } = customer.profile;
      return { ...card, billing_address: card.billing_address ?? home_address };
    }),
    del(`${CARDS}/:id`, ({ customer, params }) => remove(customer, params.id)),
    put<{ billing_address: ApplicationAddress }>(
      `${CARDS}/:id${BILLING_ADDRESS}`,
      ({ customer, params, body }) =>
        change(customer, params.id, { ...body, billing_address_token: `address-${params.id}` }),
    ),
    get<WalletDefaultCard>(
      `${DEFAULT_CARD}/:walletId`,
      forOwnAccount('vantu_wallet', 'walletId', ({ customer }) => ({
        default_card_id: walletOf(customer).defaultCardId,
      })),
    ),
    put<{ card_id: string }>(
      `${DEFAULT_CARD}/:walletId`,
      forOwnAccount('vantu_wallet', 'walletId', ({ customer, body }) => {
        walletOf(customer).defaultCardId = requirePayingCard(customer, body.card_id).card_id;
      }),
    ),
    post(ADD_TO_PARTNER, () => {}),
  ],
};
