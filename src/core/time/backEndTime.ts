import { THIRTY_MIN_IN_MS } from './timeConstants';

let latest: { time: number; heardAt: number } | undefined;

/** Takes the `Date` of a reply. */
export function noteBackEndTime(date: string | null | undefined) {
  const time = Date.parse(date ?? '');
  if (!Number.isNaN(time)) latest = { time, heardAt: performance.now() };
}

/**
 * What the back end's clock shows, or a little less: phones run ahead, and their clocks can be set.
 * Milliseconds since the epoch; absent until a reply has told it.
 */
export const getBackEndTime = (): number | undefined =>
  latest && latest.time + performance.now() - latest.heardAt;

/** The time by which prices and offers end: what the phone shows, until a reply has told it. */
export const getTrueTime = (): number => getBackEndTime() ?? Date.now();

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
