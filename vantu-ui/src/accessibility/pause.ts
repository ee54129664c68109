/**
 * For texts that a browser joins to the name of the control they stand in. A comma that nobody sees keeps a label from
 * the amount after it; the page's style adds it.
 */
export const PAUSE = { dataSet: { pause: true } };
