/** On a phone the system tells it only when asked, and all code is there anyway. */
export const isStartedByLink = () => false;
