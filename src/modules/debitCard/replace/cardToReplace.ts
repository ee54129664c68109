import {
  type BankingDebitCard,
  CardState,
  wasLatestCardReportedDamaged,
  wasLatestCardReportedLost,
  wasLatestCardReportedMissing,
} from '@/domain/banking/debitCards';

export type ReplaceReason = 'damaged' | 'missing' | 'stolen';

/** Whether the bank knows by now. */
export const wasReported = {
  damaged: wasLatestCardReportedDamaged,
  missing: wasLatestCardReportedMissing,
  stolen: wasLatestCardReportedLost,
} satisfies Record<ReplaceReason, (cards: BankingDebitCard[]) => boolean>;

/** A card that never arrived is one that was never activated; any other is the one in use. */
export function cardToReplace(cards: BankingDebitCard[], reason: ReplaceReason) {
  const physical = cards.filter(({ type }) => type === 'PHYSICAL');
  const ofState = (...states: CardState[]) => physical.find(({ state }) => states.includes(state));
  const inUse = ofState(CardState.Active, CardState.Blocked);
  return reason === 'missing' ? (ofState(CardState.Unactivated) ?? inUse) : inUse;
}
