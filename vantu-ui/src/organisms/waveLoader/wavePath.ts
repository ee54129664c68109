/** How far the crests stand above the wave's level, and the troughs below it. */
export const AMPLITUDE = 14;

/**
 * The region below a wave that is two windows wide: moved to the left by one window's width it
 * looks as it did, and can start anew.
 */
export function wavePath(width: number, height: number): string {
  const half = width / 2;
  const crest = `q${half / 2} ${-2 * AMPLITUDE} ${half} 0`;
  return `M0 ${AMPLITUDE}${crest}${`t${half} 0`.repeat(3)}V${height}H0Z`;
}
