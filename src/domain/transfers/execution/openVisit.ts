/** Another screen is making this very transfer, or has made it. Nothing more was sent. */
export class RepeatedTransferError extends Error {
  constructor(readonly isMade: boolean) {
    super('Another screen has sent this transfer');
    this.name = 'RepeatedTransferError';
  }
}

/** How to find out about a transfer without a reply: by its key, or by what the accounts showed. */
type Clue = {
  key?: string;
  before?: string[];
  /** Shared by all transfers whose rows can't be told apart. */
  likeness?: string;
  /** How many of those were made since. */
  others?: number;
};

/** Later on, the same amount between the same accounts is another transfer. */
const UNSETTLED_FOR_MS = 15 * 60_000;

const openBook = () => ({
  underWay: new Set<string>(),
  unsettled: new Map<string, Clue & { visit: symbol; until: number }>(),
  /** Who made a transfer, by its name and the key that its screen was opened with. */
  makers: new Map<string, symbol>(),
});
const books = new WeakMap<object, ReturnType<typeof openBook>>();

/** What one visit to a screen knows of its transfers, by their names, and of those of all others. */
export function openVisit(store: object) {
  const book = books.get(store) ?? openBook();
  books.set(store, book);
  const { underWay, unsettled, makers } = book;
  const visit = Symbol();

  return {
    /** Makes the transfer, unless another screen is at it or has made it under the same key. */
    async alone<Result>(name: string, screenKey: string | undefined, make: () => Promise<Result>) {
      const attempt = `${screenKey} ${name}`;
      if (underWay.has(name)) throw new RepeatedTransferError(false);
      if ((makers.get(attempt) ?? visit) !== visit) {
        // Said once: whoever confirms after that wants a second transfer.
        makers.delete(attempt);
        throw new RepeatedTransferError(true);
      }
      underWay.add(name);
      try {
        const result = await make();
        if (screenKey) makers.set(attempt, visit);
        return result;
      } finally {
        underWay.delete(name);
      }
    },

    /** A customer who leaves the screen and comes back to try again is still trying again. */
    leaveUnsettled(name: string, clue: Clue) {
      unsettled.set(name, { ...clue, visit, until: Date.now() + UNSETTLED_FOR_MS });
    },
    findUnsettled(name: string): (Clue & { isOwn: boolean }) | undefined {
      const entry = unsettled.get(name);
      const isOwn = entry?.visit === visit;
      return entry && (isOwn || Date.now() < entry.until) ? { ...entry, isOwn } : undefined;
    },
    countOther(likeness: string) {
      for (const entry of unsettled.values()) {
        if (entry.likeness === likeness) entry.others = (entry.others ?? 0) + 1;
      }
    },
    settle: (name: string) => unsettled.delete(name),
  };
}
