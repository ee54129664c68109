/** A phone's screen reader finds its place by itself. */
export function focusHeading(): void {}

export const isFocusLost = (): boolean => false;
