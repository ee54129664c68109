/** Words and messages that belong to no product. */
export const commonStrings = {
  ok: 'OK',
  okUpperCase: 'OK',
  okay: 'OK',
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  continue: 'Continue',
  done: 'Done',
  next: 'Next',
  settings: 'Settings',
  goBack: 'Go back',
  gotIt: 'Got it',
  learnMore: 'Learn more',
  learnMoreButton: 'Learn more',
  getStarted: 'Get started',
  addMoneyButton: 'Add money',
  payNow: 'Pay now',
  screenLoading: 'Loading',
  contactSupport: 'Contact support',
  tamloBackToGrovaneButton: 'Back to Grovane',
  deny: 'Deny',
  yes: 'Yes',
  see: 'See',
  no: 'No',
  /** Between the parts of a sentence that holds a link, and at its end. */
  space: ' ',
  helpCenter: 'Help Center',
  dot: '.',
  today: 'Today',
  tomorrow: 'Tomorrow',
  connectionErrorModalHeader: 'You’re offline',
  connectionErrorModalMessage: 'Check your internet connection and try again.',
  pay: 'Pay',
  tryAgain: 'Try again',
  copyFailedToast: 'We couldn’t copy that. Write it down instead.',
  /** In the place of a fee. */
  freeText: 'Free',
  /** Of points that no campaign gave. */
  tamloWalletDefaultCampaignName: 'Tamlo Points',
  /** Of a transfer that stays within the customer's accounts. */
  transferInternalTitle: 'Internal',
  /** Heads pages about what the checking account can do. */
  vantuCashSinglePlus: 'Cash plus',

  /** Ends a sentence after a link. */
  period: '.',

  /** Of the page that stands in for a broken app, when no product's code may be there. */
  errorScreenHeader: 'Something went wrong',
  errorScreenSubheaderMobile: 'Close Tamlo and open it again. Your money is safe.',
  errorScreenSubheaderWeb: 'Reload the page to continue. Your money is safe.',
};
