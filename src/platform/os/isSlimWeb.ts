import { isWeb } from './isWeb';

/** The small web build that runs inside a partner's page. */
export const isSlimWeb = () => isWeb() && process.env.EXPO_PUBLIC_SLIM_WEB === 'true';
