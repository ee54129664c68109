/** Texts of the shell itself: what may show before any product's code is loaded. */
export const shellStrings: Record<string, string> = {
  errorScreenHeader: 'Something went wrong',
  errorScreenSubheaderMobile: 'Close Tamlo and open it again. Your money is safe.',
  errorScreenSubheaderWeb: 'Reload the page to carry on. Your money is safe.',
};
