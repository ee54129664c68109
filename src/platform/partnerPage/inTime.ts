const PATIENCE_MS = 30_000;

/** Fails where a partner's code or page doesn't come, of which browsers and phones may say nothing. */
export const inTime = <Result>(arrival: Promise<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The partner doesn’t answer')), PATIENCE_MS);
    arrival.then(resolve, reject).finally(() => clearTimeout(timer));
  });
