import {
  byImportance,
  isPhysical,
  isUnactivated,
  isUsed,
} from '@/domain/banking/debitCardSelectors';
import type { BankingDebitCard } from '@/domain/banking/debitCards';

export type ReplaceReason = 'damaged' | 'missing' | 'stolen';

/** The cards in the customer's purse and mailbox, each with what may have happened to it. */
export function replaceableCards(cards: BankingDebitCard[]) {
  const physical = cards.filter(isPhysical).sort(byImportance);
  const inUse = physical.filter(isUsed);
  // One that came damaged is out of use once its successor is ordered.
  const isNew = (card: BankingDebitCard) => isUnactivated(card) && !card.reported_damaged;
  const unactivated = physical.filter(isNew);
  // A card that was used has arrived, unless it is the only one that can be meant.
  const missing = unactivated.length > 0 ? unactivated : inUse;
  return [...inUse, ...unactivated].map((card) => ({
    card,
    reasons: {
      stolen: true,
      damaged: !card.reported_damaged,
      missing: missing.includes(card),
    } satisfies Record<ReplaceReason, boolean>,
  }));
}
