export const PINCONDE_DEFAULT_DIMENSIONS = { width: 48, height: 56 };
export const PINCONDE_SMALL_DIMENSIONS = { width: 40, height: 48 };
/**
 * Cursor blink, delay before a changed code is reported, and how long a typed digit stays. Codes
 * submit themselves once reported, so each millisecond here is one that the customer waits.
 */
export const DEBOUNCE_MS = 300;
export const ANIMATION_CONFIG = { duration: 200 };
