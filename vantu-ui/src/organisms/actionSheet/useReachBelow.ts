/** On a phone a finger draws up what a half-open sheet hides. */
export function useReachBelow(_openWhole: () => void): void {}
