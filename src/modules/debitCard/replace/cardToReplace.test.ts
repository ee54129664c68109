/*
 * Checks which card is picked for each reason, with lists ordered so that taking the first
 * physical card would give the wrong one.
 */
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { cardToReplace } from './cardToReplace';

const card = (card_id: string, state: CardState, type: BankingDebitCard['type'] = 'PHYSICAL') =>
  ({ card_id, state, type }) as BankingDebitCard;

const inUse = card('in-use', CardState.Blocked);
const unopened = card('unopened', CardState.Unactivated);
/**
 * Neither may be picked: one is physical but terminated, the other active but virtual, so the last
 * row expects undefined.
 */
const others = [card('old', CardState.Terminated), card('virtual', CardState.Active, 'VIRTUAL')];

test.each([
  ['stolen', [...others, unopened, inUse], 'in-use'],
  ['damaged', [...others, unopened, inUse], 'in-use'],
  ['missing', [...others, inUse, unopened], 'unopened'],
  ['missing', [...others, inUse], 'in-use'],
  ['stolen', others, undefined],
] as const)('a %s card of %#', (reason, cards, replaced) =>
  expect(cardToReplace([...cards], reason)?.card_id).toBe(replaced),
);
