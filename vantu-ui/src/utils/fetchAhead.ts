type FetchAhead = <Result>(load: () => Result) => Result;

/**
 * Runs what asks for code that nobody waits for yet. A browser's app may then fetch it behind what a customer
 * waits for; a phone has all of it.
 */
export const fetchAhead: FetchAhead = (load) => {
  const { __fetchAhead } = globalThis as { __fetchAhead?: FetchAhead };
  return __fetchAhead ? __fetchAhead(load) : load();
};
