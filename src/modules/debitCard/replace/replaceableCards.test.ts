/*
 * Checks which cards can be replaced and for which reasons, with the offered reasons of each card
 * written as one string under its id.
 */
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { replaceableCards } from './replaceableCards';

const card = (
  card_id: string,
  state: BankingDebitCard['state'],
  fields: Partial<BankingDebitCard> = {},
) => ({ card_id, state, type: 'PLASTIC', created_on: '2026-03-01', ...fields }) as BankingDebitCard;

const inUse = card('in use', CardState.Blocked);
const unopened = card('unopened', 'ON_ITS_WAY');
const others = [
  card('closed', CardState.Terminated),
  card('virtual', CardState.Active, { type: 'VIRTUAL' }),
];

// In the row on damaged cards, 'scratched' loses 'damaged' because it was reported, and 'missing'
// because an unopened card exists; 'came damaged' drops out altogether.
test.each([
  ['the card in use', [...others, inUse], { 'in use': 'stolen damaged missing' }],
  [
    'the card in use, and the new one',
    [...others, unopened, inUse],
    { 'in use': 'stolen damaged', unopened: 'stolen damaged missing' },
  ],
  ['the new card after a theft', [...others, unopened], { unopened: 'stolen damaged missing' }],
  [
    'the successors of damaged cards',
    [
      card('scratched', CardState.Active, { reported_damaged: true }),
      card('came damaged', 'ON_ITS_WAY', { reported_damaged: true }),
      unopened,
    ],
    { scratched: 'stolen', unopened: 'stolen damaged missing' },
  ],
  ['no card', others, {}],
])('%s', (_, cards, expected) => {
  // The reasons are joined in the order in which replaceableCards writes them, so reordering its
  // object changes these strings.
  const offered = replaceableCards(cards).map(({ card, reasons }) => [
    card.card_id,
    Object.entries(reasons)
      .filter(([, isOffered]) => isOffered)
      .map(([reason]) => reason)
      .join(' '),
  ]);
  // Compares objects, so the order of the cards doesn't count.
  expect(Object.fromEntries(offered)).toEqual(expected);
});
