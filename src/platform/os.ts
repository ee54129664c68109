import { believedPlatform } from 'vantu-ui/utils/believedPlatform';

export const isIOS = () => believedPlatform === 'ios';
export const isAndroid = () => believedPlatform === 'android';
export const isWeb = () => believedPlatform === 'web';

/** Whether a host page shows the web build in a frame. */
export const isIframe = () => isWeb() && window.self !== window.top;

export const getPlatformName = (): string => believedPlatform;
