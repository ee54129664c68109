/** In a browser Back closes sheets and dialogs (`BrowserLayer`), and is held back by nothing else. */
export function useHardwareBack(_isActive: boolean, _onBack?: () => void): void {}
