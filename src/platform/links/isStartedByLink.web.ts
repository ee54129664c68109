/** Whether the address that opens the page is a link into the app. */
export const isStartedByLink = () => window.location.pathname.startsWith('/link/');
