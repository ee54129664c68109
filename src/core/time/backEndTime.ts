import { FIVE_SEC_IN_MS, THIRTY_MIN_IN_MS } from './timeConstants';

let latest: { time: number; heardAt: number; clock: number } | undefined;

/** Takes the `Date` of a reply. */
export function noteBackEndTime(date: string | null | undefined) {
  const time = Date.parse(date ?? '');
  if (!Number.isNaN(time)) latest = { time, heardAt: performance.now(), clock: Date.now() };
}

/**
 * How long ago the latest reply came, counted in two ways: the one stands still while a phone sleeps, and the
 * phone's clock can be set.
 */
function passedSince({ heardAt, clock }: NonNullable<typeof latest>) {
  const [counted, shown] = [performance.now() - heardAt, Date.now() - clock];
  // Clocks that keep themselves right move by less.
  const isSure = Math.abs(shown - counted) < FIVE_SEC_IN_MS;
  return { counted, longer: Math.max(counted, shown), isSure };
}

/**
 * What the back end's clock shows, or a little less: phones run ahead, and their clocks can be set.
 * Milliseconds since the epoch; absent until a reply has told it, also after the phone has slept.
 */
export function getBackEndTime(): number | undefined {
  if (!latest) return undefined;
  const { counted, isSure } = passedSince(latest);
  return isSure ? latest.time + counted : undefined;
}

/** The time by which prices and offers end: the best guess, until a reply has told it. */
export const getTrueTime = (): number =>
  latest ? latest.time + passedSince(latest).longer : Date.now();

let standInIsAhead: number | undefined;
const clockListeners = new Set<() => void>();

/** Takes what the stand-in back end's clock shows, which is asked for every few seconds. */
export function noteStandInTime(date: string) {
  noteBackEndTime(date);
  const before = standInIsAhead;
  standInIsAhead = getTrueTime() - Date.now();
  if (before === undefined || Math.abs(standInIsAhead - before) < THIRTY_MIN_IN_MS) return;
  for (const tell of clockListeners) tell();
}

/** Tells when somebody who tries the app has let time pass at the stand-in; no other back end's clock is moved. */
export function onClockMoved(listener: () => void): () => void {
  clockListeners.add(listener);
  return () => void clockListeners.delete(listener);
}
