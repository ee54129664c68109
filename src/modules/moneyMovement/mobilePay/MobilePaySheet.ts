/** What a screen that takes money from the phone's wallet shares with the pages of its sheet. */
export type MobilePaySheet = {
  /** The screen wants the wallet offered, and it can pay. */
  enableMobilePaymentRow?: boolean;
  isMobilePaySelected?: boolean;
  setIsMobilePaySelected?: (isSelected: boolean) => void;
  /** Opens the wallet, and makes the transfer with what it gives. */
  onTransferWithMobilePayPress?: () => void;
  /** The wallet was closed, or broke off, the last time. */
  wasMobilePayLeft?: boolean;
};
