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
