/**
 * For a dialog with a route of its own. It is drawn above all pages, as every dialog is, and the page that belongs to
 * the route stays empty. Were that not "contained", it would lie above the dialog on iPhones, and take its presses.
 */
export const DIALOG_PAGE = {
  headerShown: false,
  presentation: 'containedTransparentModal',
  animation: 'none',
} as const;
