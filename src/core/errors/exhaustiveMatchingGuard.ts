/** For the end of a choice that has a case for every value: one from outside may still have none. */
export function exhaustiveMatchingGuard(value: never): never {
  throw new Error(
    `Reached forbidden guard function, unexpected case not handled: ${JSON.stringify(value)}`,
  );
}
