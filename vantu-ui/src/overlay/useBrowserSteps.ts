import type { WayBack } from './browserSteps';

/** A phone's back button asks by itself (`useBackPress`). */
export function useBrowserSteps(_wayBack: WayBack): void {}

export function forgetOtherPages(): void {}

export function startAt(_path?: string): void {}
