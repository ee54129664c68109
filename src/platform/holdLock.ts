/** Does the work while no other tab does any under this name. An app on a phone has no other tabs. */
export const holdLock = <Result>(_name: string, work: () => Promise<Result>): Promise<Result> =>
  work();
