import type { HostInstance } from 'react-native';

/** A phone covers an app that is left by itself. */
export const hideAllBut = (_layer: HostInstance | null): (() => void) | undefined => undefined;
