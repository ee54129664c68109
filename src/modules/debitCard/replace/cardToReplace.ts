import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';

export type ReplaceReason = 'damaged' | 'missing' | 'stolen';

/** A card that never arrived is one that was never activated; any other is the one in use. */
export function cardToReplace(cards: BankingDebitCard[], reason: ReplaceReason) {
  const physical = cards.filter(({ type }) => type === 'PHYSICAL');
  const ofState = (...states: CardState[]) => physical.find(({ state }) => states.includes(state));
  const inUse = ofState(CardState.Active, CardState.Blocked);
  return reason === 'missing' ? (ofState(CardState.Unactivated) ?? inUse) : inUse;
}
