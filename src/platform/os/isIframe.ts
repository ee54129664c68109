import { isWeb } from './isWeb';

/** Whether a host page shows the web build in a frame. */
export const isIframe = () => isWeb() && window.self !== window.top;
