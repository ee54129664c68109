/** On a phone the system's splash stays until the app has drawn its first screen. */
export const isFirstPageShown = () => false;

export const leaveFirstPage = () => {};

export const removeFirstPage = () => {};

export const setFirstPageForNextStart = (_isWanted: boolean) => {};
