/** A phone's keyboard only writes into the open field. */
export function useKeyHold(_isActive: boolean): void {}
