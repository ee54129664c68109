export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Gives nothing once the time is over; the work itself goes on. */
export function waitAtMost<Result>(ms: number, work: Promise<Result>): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), ms);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
