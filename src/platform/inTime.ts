const PATIENCE_MS = 30_000;

/** Fails where a partner or the device stays silent, of which browsers and phones may say nothing. */
export const inTime = <Result>(
  answer: Promise<Result>,
  patienceMs = PATIENCE_MS,
): Promise<Result> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer came in time')), patienceMs);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
