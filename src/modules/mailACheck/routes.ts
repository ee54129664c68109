export type MailACheckRoutes = {
  MailACheckInterstitial: undefined;
  /** Opened to edit, it leads back to the review. */
  MailACheckAmountV2: { isEdit?: boolean } | undefined;
  MailACheckName: undefined;
  MailACheckAddressManual: undefined;
  MailACheckReview: undefined;
  MailACheckExitModal: undefined;
};
