/** Phones have an engine of the app's own. */
export {};
