import type { BankingDebitCard } from '@/domain/banking/debitCards';
import { CardState } from '../../../../src/domain/banking/debitCards.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { openSession } from '../../cardSwitcher/switches.ts';
import { renewOwnCard } from '../../wallet/walletCards.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { bankingUserOf } from '../users/bankingUser.ts';
import { cardsOf, newCard, orderedCard, UNACTIVATED } from './cards.ts';

/** Every card's, as the page with its number says. */
const EXPIRATION_DATE = '09/29';

const READS_UNTIL_ACTIVE = 2;

/** The card that was activated last. */
const activationOf = perCustomer((): { cardId?: string } => ({}));

export const hasCardToActivate = (customer: Customer) =>
  cardsOf(customer)
    .peek()
    .some(({ state }) => state === UNACTIVATED);
export const hasActivatedCard = (customer: Customer) => activationOf(customer).cardId !== undefined;

/** Gives the customer these cards in place of the ones they have. */
export const replaceCards = (customer: Customer, cards: Partial<BankingDebitCard>[]) =>
  cardsOf(customer).change(() =>
    cards.map(({ last_four = '5309', ...card }) => ({
      ...newCard(customer, `card-${last_four}-${customer.phone}`, last_four),
      ...card,
    })),
  );

/** What customers do with a card that is new to them, or still to come. */
export const newCardCommands = [
  bankingCommand('ACTIVATE_CARD', ({ customer, body }) => {
    const activation = activationOf(customer);
    const card = cardsOf(customer)
      .peek()
      .find(
        ({ state, card_id, last_four }) =>
          last_four === body.last_four && (state === UNACTIVATED || card_id === activation.cardId),
      );
    if (!card || body.expiration_date !== EXPIRATION_DATE) {
      throw typeError(400, 'CARD_DETAILS_MISMATCH');
    }
    const { card_id } = card;
    if (activation.cardId === card_id) return { card_id };
    activation.cardId = card_id;
    renewOwnCard(customer, 'debit', card.last_four);
    cardsOf(customer).change((cards) => cards.map(takeOverFrom(card_id)), {
      afterReads: READS_UNTIL_ACTIVE,
    });
    return { card_id };
  }),

  bankingCommand('ORDER_PERMANENT_CARD', ({ customer, body }) => {
    const { address1, city, state, postal_code } = body.mailing_address ?? {};
    if (!address1 || !city || !state || !postal_code) throw typeError(400, 'INVALID_ADDRESS');
    const cards = cardsOf(customer);
    if (!cards.peek().some(({ is_temporary }) => is_temporary)) {
      throw typeError(409, 'NO_TEMPORARY_CARD');
    }
    if (hasCardToActivate(customer)) return;
    const ordered = orderedCard(customer, `permanent-${customer.phone}`, '6190');
    cards.change((all) => [...all, ordered]);
  }),

  bankingCommand('CARD_SWITCHING_CREATE_EDIT_SESSION', ({ state, customer, body }) => {
    // Whoever was there once knows what it is for.
    bankingUserOf(customer).is_card_switching_onboarding_completed = true;
    const card = body.is_credit_card ? 'credit' : 'debit';
    return { card_switching_session_id: body.session_id ?? openSession(state, customer, card) };
  }),
];

/** One physical card pays at a time. */
const takeOverFrom =
  (newId: string) =>
  (card: BankingDebitCard): BankingDebitCard => {
    if (card.card_id === newId) return { ...card, state: CardState.Active };
    // One that came damaged is replaced, too, although it was never activated.
    const isToCome = card.state === UNACTIVATED && !card.reported_damaged;
    const isReplaced = card.type === 'PHYSICAL' && !isToCome;
    return isReplaced ? { ...card, state: CardState.Terminated } : card;
  };
