/**
 * Tells when the customer has turned to the page's window again, and once a minute while they use it. On phones
 * nothing stands beside the app. Gives the way to stop listening.
 */
export const onPageUse =
  (_listener: (use: { hasComeBack: boolean }) => void): (() => void) =>
  () => {};
