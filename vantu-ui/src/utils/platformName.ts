/**
 * Platforms the code can branch on; `isPlatform` must list a new one too.
 */
export type PlatformName = 'android' | 'ios' | 'web';
