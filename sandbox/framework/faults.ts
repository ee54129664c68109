/** What a test asked to go wrong on the requests that match. */
export type Fault = {
  /** Any method when absent. */
  method?: string;
  /** A path with `:name` for one segment and `*` for the rest. */
  path: string;
  delayMs?: number;
  /** Refuses the request with this status, and no work is done. */
  status?: number;
  body?: unknown;
  /** The work is done, but whoever asked gets no reply that can be read. */
  loseReply?: boolean;
  /**
   * The work is done, then the connection is cut. A browser that had used it before sends the request again,
   * without a word to the page.
   */
  cutConnection?: boolean;
  /** How many requests it strikes; all of them when absent. */
  times?: number;
};

/** The first fault that strikes this request, counted as used. */
export function takeFault(faults: Fault[], method: string, path: string): Fault | undefined {
  const fault = faults.find(
    (candidate) =>
      candidate.times !== 0 &&
      (candidate.method === undefined || candidate.method.toUpperCase() === method) &&
      new URLPattern({ pathname: candidate.path }).test({ pathname: path }),
  );
  if (fault?.times !== undefined) fault.times -= 1;
  return fault;
}
