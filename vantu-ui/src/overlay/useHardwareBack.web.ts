/** A browser's back button can't be held back. */
export function useHardwareBack(_isActive: boolean, _onBack?: () => void): void {}
