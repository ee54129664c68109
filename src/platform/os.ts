import { believedPlatform } from 'vantu-ui/utils/believedPlatform';

export const isIOS = () => believedPlatform === 'ios';
export const isAndroid = () => believedPlatform === 'android';
export const isWeb = () => believedPlatform === 'web';

/** Whether a host page shows the web build in a frame. */
export const isIframe = () => isWeb() && window.self !== window.top;

/** The small web build that runs inside a partner's page. */
export const isSlimWeb = () => isWeb() && process.env.EXPO_PUBLIC_SLIM_WEB === 'true';

export const getPlatformName = (): string => believedPlatform;
