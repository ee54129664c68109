/** What the error modal says when nobody knows better. */
export const errorModalStrings: Record<string, string> = {
  errorModalDefaultHeader: 'Something went wrong',
  errorModalDefaultSubheader: 'Please try again in a moment.',
  errorModalDefaultButtonText: 'OK',
};
