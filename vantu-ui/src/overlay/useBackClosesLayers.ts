/** A phone's back button asks each layer itself (`useHardwareBack`). */
export function useBackClosesLayers(): void {}
