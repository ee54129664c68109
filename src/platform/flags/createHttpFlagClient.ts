import type { FlagClient, FlagContext } from './FlagClient';

const POLLING_INTERVAL_MS = 10_000;

/**
 * Asks a flag service over plain HTTP: `GET <baseUrl>/flags` gives a record of values by flag key. Of each reply
 * `hearDate` is told when it was sent.
 */
export function createHttpFlagClient(
  baseUrl: string,
  hearDate?: (date: string | null) => void,
): FlagClient {
  const listeners = new Set<() => void>();
  let context: FlagContext | undefined;
  let received = '{}';
  let values: Record<string, unknown> = {};
  let polling: ReturnType<typeof setInterval> | undefined;

  function take(text: string) {
    // Values keep their identity while nothing has changed, so that no reader renders again.
    if (text === received) return;
    values = JSON.parse(text);
    received = text;
    for (const listener of listeners) listener();
  }

  async function load(asked: FlagContext) {
    const query = new URLSearchParams({ kind: asked.kind, key: asked.key });
    const reply = await fetch(`${baseUrl}/flags?${query}`);
    hearDate?.(reply.headers.get('date'));
    if (!reply.ok) throw new Error(`The flag service answered ${reply.status}`);
    const text = await reply.text();
    if (asked === context) take(text);
  }

  return {
    async identify(next) {
      const isSomeoneElse = next.key !== context?.key;
      context = next;
      try {
        await load(next);
      } catch (error) {
        if (next === context && isSomeoneElse) take('{}');
        throw error;
      }
    },

    variation(key, defaultValue) {
      const value = values[key];
      return isSameKind(value, defaultValue) ? value : defaultValue;
    },

    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },

    setConnectionMode(mode) {
      clearInterval(polling);
      if (mode === 'offline') return;
      polling = setInterval(() => {
        // A failed poll leaves the last values; the next one follows soon.
        if (context) load(context).catch(() => {});
      }, POLLING_INTERVAL_MS);
    },

    close() {
      clearInterval(polling);
      context = undefined;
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
