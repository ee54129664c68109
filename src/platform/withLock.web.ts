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
  let isAnswered = false;
  try {
    return await navigator.locks.request(name, options, (lock) => {
      isAnswered = true;
      return work(lock);
    });
  } catch (error) {
    if (isAnswered) throw error;
    return workWithout();
  }
}
