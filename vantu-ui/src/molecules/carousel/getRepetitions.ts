/** As far as one swipe carries. */
const ITEMS_ON_EACH_SIDE = 3;

/** How many times a looping strip holds its items, so that no swipe reaches its ends. */
export const getRepetitions = (count: number): number =>
  count < 2 ? 1 : 1 + 2 * Math.ceil(ITEMS_ON_EACH_SIDE / count);
