import type { BankingDebitCard } from '@/domain/banking/debitCards';
import { CardState } from '../../../../src/domain/banking/debitCards.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { renewOwnCard, setOwnCardState } from '../../wallet/walletCards.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { awaitNextCard } from '../checklist/checklists.ts';
import { cardsOf, orderedCard, payingCardOf } from './cards.ts';

type Call = { customer: Customer; body: { card_id: string } };

function requireCard({ customer, body }: Call): BankingDebitCard {
  const card = cardsOf(customer)
    .peek()
    .find(({ card_id }) => card_id === body.card_id);
  if (!card) throw notFound('CARD_NOT_FOUND');
  return card;
}

function change({ customer, body }: Call, fields: Partial<BankingDebitCard>) {
  cardsOf(customer).change((cards) =>
    cards.map((card) => (card.card_id === body.card_id ? { ...card, ...fields } : card)),
  );
}

const USED: string[] = [CardState.Active, CardState.Blocked];

const setFrozen = (isFrozen: boolean) => (call: Call) => {
  const card = requireCard(call);
  if (!USED.includes(card.state)) throw typeError(409, 'CARD_NOT_IN_USE');
  const state = isFrozen ? CardState.Blocked : CardState.Active;
  change(call, { state });
  setOwnCardState(call.customer, 'debit', card.last_four, state);
};

/** The last four digits of the card that replaces a customer's only one. */
const FIRST_REPLACEMENT = 8206;

type Mark = 'reported_damaged' | 'reported_missing' | 'reported_lost_stolen';

/** Marks the card and orders the next one, unless that was done before. */
const replace =
  (mark: Mark, fields: Partial<BankingDebitCard> = {}) =>
  (call: Call) => {
    const { customer } = call;
    const card = requireCard(call);
    if (card[mark]) return;
    if (card.state === CardState.Terminated) throw typeError(409, 'CARD_CLOSED');
    change(call, { ...fields, [mark]: true });
    const { length } = cardsOf(customer).peek();
    const next = orderedCard(
      customer,
      `replacement-${length}-${customer.phone}`,
      String(FIRST_REPLACEMENT + length - 1),
    );
    cardsOf(customer).change((cards) => [...cards, next]);
    awaitNextCard(customer);
    const { last_four } = payingCardOf(customer) ?? next;
    if (fields.state === CardState.Terminated) renewOwnCard(customer, 'debit', last_four);
  };

/** What customers do with a card they have. */
export const cardControls = [
  bankingCommand('FREEZE_CARD', setFrozen(true)),
  bankingCommand('UNFREEZE_CARD', setFrozen(false)),
  bankingCommand('REPLACE_DAMAGED_CARD', replace('reported_damaged')),
  bankingCommand(
    'REPLACE_MISSING_CARD',
    replace('reported_missing', { state: CardState.Terminated }),
  ),
  bankingCommand(
    'REPLACE_STOLEN_CARD',
    replace('reported_lost_stolen', { state: CardState.Terminated }),
  ),
];
