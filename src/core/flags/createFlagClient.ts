import { waitAtMost } from '@/core/time/delay';
import type {
  FlagClient,
  FlagConnectionMode,
  FlagContext,
  FlagSession,
} from '@/platform/flags/FlagClient';

const PATIENCE_MS = 3000;

type OpenSession = (context: FlagContext) => FlagSession;
type Opened = { context: FlagContext; session: FlagSession };

/**
 * The app's flags, for which each person gets a session of their own. One for all would show the next customer the
 * last one's values for as long as the service fails, and would wait for ever behind an answer that was lost while
 * the app was in the background.
 */
export function createFlagClient(load: () => Promise<OpenSession>): FlagClient {
  const listeners = new Set<() => void>();
  /** Records as they were first read: the service makes them anew each time that it asks. */
  const records = new Map<string, unknown>();
  let person: FlagContext | undefined;
  let shown: Opened | undefined;
  /** The session of who was identified last, until it has something to show. */
  let coming: Opened | undefined;
  let mode: FlagConnectionMode | undefined;

  function tell() {
    for (const listener of listeners) listener();
  }

  function show(next: Opened | undefined) {
    shown?.session.close();
    shown = next;
    coming = undefined;
    records.clear();
    tell();
  }

  async function start(context: FlagContext) {
    const open = await load();
    if (context !== person) return;
    const session = open(context);
    const opened = { context, session };
    coming = opened;
    session.onChange((keys) => {
      if (opened === coming) show(opened);
      if (opened !== shown) return;
      for (const key of keys) records.delete(key);
      tell();
    });
    if (mode) session.setConnectionMode(mode);
    await session.started;
    if (opened === coming) show(opened);
  }

  return {
    async identify(context) {
      person = context;
      coming?.session.close();
      coming = undefined;
      const isShownToOthers = () => shown !== undefined && shown.context.key !== context.key;
      // What was meant for a customer is gone at once; what holds for the device, until there is something better.
      if (isShownToOthers() && shown?.context.kind === 'user') show(undefined);
      try {
        await waitAtMost(PATIENCE_MS, start(context));
      } finally {
        if (context === person && isShownToOthers()) show(coming);
      }
    },

    variation(key, defaultValue) {
      // Asked each time: so the service learns who has met an experiment.
      const value = shown?.session.variation(key, defaultValue);
      if (!isSameKind(value, defaultValue)) return defaultValue;
      if (typeof value !== 'object' || value === defaultValue) return value;
      if (!records.has(key)) records.set(key, value);
      return records.get(key) as typeof value;
    },

    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },

    setConnectionMode(next) {
      mode = next;
      shown?.session.setConnectionMode(next);
      coming?.session.setConnectionMode(next);
    },

    close() {
      person = undefined;
      coming?.session.close();
      shown?.session.close();
    },
  };
}

/** Whether a served value can stand where the default stands. A default of nothing takes anything. */
function isSameKind<T>(value: unknown, defaultValue: T): value is T {
  if (value === undefined || value === null) return false;
  if (defaultValue === undefined || defaultValue === null) return true;
  return (
    typeof value === typeof defaultValue && Array.isArray(value) === Array.isArray(defaultValue)
  );
}
