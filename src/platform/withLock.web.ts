/**
 * Asks for a lock that all tabs share. Pages without encryption, as in development, have none, and browsers refuse
 * them where they may keep nothing for the site: there the work is done without.
 */
export async function withLock<Result>(
  name: string,
  options: LockOptions,
  work: (lock: Lock | null) => Promise<Result>,
  workWithout: () => Promise<Result>,
): Promise<Result> {
  let result: Promise<Result> | undefined;
  const start = (lock: Lock | null) => {
    result = work(lock);
    return result;
  };
  try {
    return await navigator.locks.request(name, options, start);
  } catch {
    // Safari ends the locks of a page that it keeps for Back, while the work goes on.
    return result ?? workWithout();
  }
}
