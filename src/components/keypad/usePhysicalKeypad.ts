/** Phones have no keys of their own. */
export function usePhysicalKeypad(_press: (key: string) => void): void {}
