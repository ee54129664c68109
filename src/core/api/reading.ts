/** What has come of a question to the back end, as every query tells it. */
export interface Reading<Data> {
  currentData?: Data;
  isFetching: boolean;
  error?: unknown;
  /** Nothing is asked, mostly for want of an id: the customer has no such thing. */
  isUninitialized?: boolean;
}

export const lastReadingFailed = ({ isFetching, error }: Reading<unknown>): boolean =>
  error !== undefined && !isFetching;

/** Only what was read last, or is being read: a list from before may lack a record that is new. */
export const latest = <Data>(reading: Reading<Data>): Reading<Data> =>
  reading.isFetching || reading.error !== undefined
    ? { ...reading, currentData: undefined }
    : reading;

type DataOf<Readings> = {
  [Index in keyof Readings]: Readings[Index] extends Reading<infer Data> ? Data : never;
};

/** Several readings as one, for what can only be shown once all are there. */
export function together<const Readings extends readonly Reading<unknown>[]>(
  ...readings: Readings
): Reading<DataOf<Readings>> {
  const missing = readings.filter(({ currentData }) => currentData === undefined);
  const failed = missing.find(lastReadingFailed);
  return {
    currentData:
      missing.length === 0
        ? (readings.map(({ currentData }) => currentData) as DataOf<Readings>)
        : undefined,
    // The others may still come, but the page can't be drawn without the one that failed.
    isFetching: !failed && missing.some(({ isFetching }) => isFetching),
    error: (failed ?? readings.find(lastReadingFailed))?.error,
    // One that waits for what another would have brought isn't missing.
    isUninitialized: !failed && missing.some(({ isUninitialized }) => isUninitialized),
  };
}
