/**
 * Shared durations, all in milliseconds, among them those for modals.
 */
export const QUARTER_SEC_IN_MS = 250;
export const HALF_SEC_IN_MS = 500;
export const ONE_SEC_IN_MS = 1000;
export const FIVE_SEC_IN_MS = 5000;
export const MODAL_SHOW_DURATION = 500;
export const MODAL_HIDE_DURATION = 500;
