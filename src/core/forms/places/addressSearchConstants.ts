export const DEFAULT_ADDRESS_AUTOCOMPLETE_PREDICTIONS_LIMIT = 3;
/** How long typing must rest before suggestions are asked for. */
export const INPUT_TEXT_DEBOUNCE_MS = 1000;
