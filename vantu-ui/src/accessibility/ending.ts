/** Marks what says how something ended: who listens hears that first, not the name of the page's header. */
export const ENDING = { dataSet: { ending: true } };
