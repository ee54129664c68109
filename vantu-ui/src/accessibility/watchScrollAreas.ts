/** On a phone nobody goes from control to control by Tab. */
export const watchScrollAreas = (): (() => void) | undefined => undefined;
