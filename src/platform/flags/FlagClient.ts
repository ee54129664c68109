/** Who the flags are asked for; the service chooses each flag's value by these attributes. */
export type FlagContext = { kind: string; key: string } & Record<string, unknown>;

export type FlagConnectionMode = 'offline' | 'polling';

export interface FlagClient {
  /** Settles once the context's values are in place, or after a few seconds; rejects when the service gives none. */
  identify(context: FlagContext): Promise<void>;
  /** The flag's value, or the default when there is none or one of another kind. */
  variation<T>(key: string, defaultValue: T): T;
  /** Calls the listener after any value has changed; the returned function ends that. */
  subscribe(listener: () => void): () => void;
  setConnectionMode(mode: FlagConnectionMode): void;
  close(): void;
}

/** The service's own client, for one person. */
export interface FlagSession {
  /** Settles with the first values; it may fail although they still come. */
  started: Promise<unknown>;
  variation(key: string, defaultValue: unknown): unknown;
  /** Calls the listener with the keys of the values that have come or changed. */
  onChange(listener: (keys: string[]) => void): void;
  setConnectionMode(mode: FlagConnectionMode): void;
  close(): void;
}

/** For a build that reaches no flag service; it says so when flags are first asked for. */
export function createDefaultsFlagClient(reportMissingService: () => void): FlagClient {
  let isReported = false;
  return {
    async identify() {
      if (!isReported) reportMissingService();
      isReported = true;
    },
    variation: (_, defaultValue) => defaultValue,
    subscribe: () => () => {},
    setConnectionMode: () => {},
    close: () => {},
  };
}
