import type { QuotedTransfer } from './routes';

const ids = new Set<string>();

/**
 * For an offer that was sent without an answer: whatever it is refused for from then on, the money may be out. The app
 * remembers that as long as the offer, also for who leaves to look at their account and comes back.
 */
export const noteDoubt = ({ offer }: QuotedTransfer) => void ids.add(offer.transaction_id);

export const isInDoubt = ({ offer }: QuotedTransfer): boolean => ids.has(offer.transaction_id);
