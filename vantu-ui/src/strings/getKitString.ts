const KIT_STRINGS = {
  appStore: 'App Store',
  appStoreCaption: 'Download on the',
  appleWallet: 'Add to Apple Wallet',
  back: 'Back',
  backHint: 'Navigate to the previous screen',
  clear: 'Clear',
  clearHint: 'Clear the text input',
  close: 'Close',
  gaugeBarDisabledHeader: 'Not available yet',
  googleWallet: 'Add to Google Pay',
  keypadDelete: 'Delete',
  keypadPoint: 'Point',
  playStore: 'Google Play',
  playStoreCaption: 'Get it on',
  popoverDialogContinueButton: 'Continue tour',
  popoverDialogContinueLater: 'Maybe later',
  popoverDialogDoneButton: 'Got it',
  progress: 'Progress',
  selected: 'selected',
  simpleCurrencyInputLabel: 'Amount',
};

export type KitStringKey = keyof typeof KIT_STRINGS;

/** The few texts that belong to the kit itself; all others come in from the app. */
export const getKitString = (key: KitStringKey): string => KIT_STRINGS[key];
