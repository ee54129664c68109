const KIT_STRINGS = {
  appStore: 'App Store',
  appStoreCaption: 'Download on the',
  appleWallet: 'Add to Apple Wallet',
  back: 'Back',
  backHint: 'Navigate to the previous screen',
  backdrop: 'Backdrop',
  clear: 'Clear',
  clearHint: 'Clear the text input',
  close: 'Close',
  continue: 'Continue',
  gaugeBarDisabledHeader: 'Not available yet',
  googleWallet: 'Add to Google Pay',
  keypadDelete: 'Delete',
  keypadPoint: 'Point',
  no: 'No',
  nextMonth: 'Next month',
  playStore: 'Google Play',
  playStoreCaption: 'Get it on',
  popover: 'Tip',
  popoverDialogBody: 'Close this message to go on now.',
  popoverDialogContinueButton: 'Finish later',
  popoverDialogContinueLater: 'Finish the tour later?',
  popoverDialogDoneButton: 'No, I’m done',
  popoverDone: 'Got it',
  popoverHighlight: 'Highlighted item',
  popoverLink: 'Learn more',
  popoverNext: 'Next',
  previousMonth: 'Previous month',
  progress: 'Progress',
  selected: 'selected',
  simpleCurrencyInputLabel: 'Amount',
  yes: 'Yes',
};

export type KitStringKey = keyof typeof KIT_STRINGS;

/** The few texts that belong to the kit itself; all others come in from the app. */
export const getKitString = (key: KitStringKey): string => KIT_STRINGS[key];
