/** Phones keep the caret by themselves. */
export const useKeptCaret = () => ({});
