/** Partners' apps show a web build of their own in their web views; this build never runs in one. */
export const isWebview = () => false;
export const isAndroidWebview = () => false;
export const isIOSWebview = () => false;
