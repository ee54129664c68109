type Listener = (event: { persisted: boolean }) => void;

/**
 * Tells when the page around the app goes away; `persisted` when the browser keeps it for its back
 * button. Only browsers have pages. Gives the way to stop listening.
 */
export const onPageHide =
  (_listener: Listener): (() => void) =>
  () => {};
