/*
 * Turns the believed platform into flags, settled at load, exactly one of them true.
 */
import { believedPlatform } from './believedPlatform';

export const isWeb = believedPlatform === 'web';
export const isAndroid = believedPlatform === 'android';
export const isIOS = believedPlatform === 'ios';

export const isUnitTestRunner = (): boolean => process.env.NODE_ENV === 'test';
