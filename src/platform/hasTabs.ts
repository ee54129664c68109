/** Whether the customer may have the app open several times, with one session for all. */
export const hasTabs = false;
