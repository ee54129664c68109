import { believedPlatform } from './believedPlatform';

export const isWeb = believedPlatform === 'web';
export const isAndroid = believedPlatform === 'android';
export const isIOS = believedPlatform === 'ios';
