/** Phones have no windows with titles. */
export function useWindowTitle(): void {}
