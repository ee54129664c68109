/** A phone's back button asks by itself (`useBackPress`). */
export function useBrowserSteps(): void {}

export function forgetOtherPages(): void {}

export function startAt(_path?: string): void {}
