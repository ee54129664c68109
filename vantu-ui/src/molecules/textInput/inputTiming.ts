/** How long an input waits for the screen to settle before it takes the focus. */
export const INPUT_FOCUS_DELAY_MS = 250;
/** Quiet time after the last keystroke before a typed text is acted on. */
export const INPUT_TEXT_DEBOUNCE_MS = 1000;
