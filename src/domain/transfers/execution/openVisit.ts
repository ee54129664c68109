/** Another screen is making this very transfer, or has made it. Nothing more was sent. */
export class RepeatedTransferError extends Error {
  constructor(readonly isMade: boolean) {
    super('Another screen has sent this transfer');
    this.name = 'RepeatedTransferError';
  }
}

const openBook = () => ({
  underWay: new Set<string>(),
  /** Who made a transfer, by its name and the key that its screen was opened with. */
  makers: new Map<string, symbol>(),
});
const books = new WeakMap<object, ReturnType<typeof openBook>>();

/** What one visit to a screen has tried, by the names of the payments, and what all others are at. */
export function openVisit(store: object) {
  const book = books.get(store) ?? openBook();
  books.set(store, book);
  const { underWay, makers } = book;
  const visit = Symbol();
  const tried = new Set<string>();

  return {
    /** Makes the transfer, unless another screen is at it or has made it under the same key. */
    async alone<Result>(
      name: string,
      screenKey: string | undefined,
      make: (isOwnRetry: boolean) => Promise<Result>,
    ) {
      const attempt = attemptOf(name, screenKey);
      if (underWay.has(name)) throw new RepeatedTransferError(false);
      if ((makers.get(attempt) ?? visit) !== visit) {
        // Said once: whoever confirms after that wants a second transfer.
        makers.delete(attempt);
        throw new RepeatedTransferError(true);
      }
      underWay.add(name);
      try {
        const isOwnRetry = tried.has(name);
        tried.add(name);
        return await make(isOwnRetry);
      } finally {
        underWay.delete(name);
      }
    },
    rememberMade(name: string, screenKey: string | undefined) {
      if (screenKey) makers.set(attemptOf(name, screenKey), visit);
    },
  };
}

const attemptOf = (name: string, screenKey: string | undefined) => `${screenKey} ${name}`;
