/**
 * Whether a path on a link host, without its leading slash, is one of the app's. The phone gives all
 * of "link/" to the app, so handing such a link to the phone would only bring it back.
 */
export const canBeHandledByApp = (path: string) => path.startsWith('link/');
