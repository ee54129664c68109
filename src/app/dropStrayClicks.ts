/** Phones don't count a second tap as a part of the first. */
export const dropStrayClicks = () => {};
