/** Words and messages that belong to no product. */
export const commonStrings = {
  ok: 'OK',
  deny: 'Deny',
  today: 'Today',
  tomorrow: 'Tomorrow',
  connectionErrorModalHeader: 'You’re offline',
  connectionErrorModalMessage: 'Check your internet connection and try again.',
};
