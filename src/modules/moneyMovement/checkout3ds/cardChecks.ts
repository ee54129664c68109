/** How the customer left the page of the card's bank; "closed" says nothing about the money. */
export type CardCheckResult = 'confirmed' | 'declined' | 'closed';

const waiting = new Map<string, (result: CardCheckResult) => void>();

/** Resolves when the page at this address is left. */
export const awaitCardCheck = (url: string) =>
  new Promise<CardCheckResult>((resolve) => waiting.set(url, resolve));

export function endCardCheck(url: string, result: CardCheckResult) {
  waiting.get(url)?.(result);
  waiting.delete(url);
}

/** Reads what the page posts to the app when it is done; anything else it posts is its own affair. */
export function readCardCheckMessage(text: string): CardCheckResult | undefined {
  try {
    const { type, result } = JSON.parse(text);
    if (type !== 'card-check') return undefined;
    return result === 'confirmed' || result === 'declined' ? result : 'closed';
  } catch {
    return undefined;
  }
}
