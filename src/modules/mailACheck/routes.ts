export type MailACheckRoutes = {
  MailACheckInterstitial: undefined;
  /** Steps opened to edit lead back to the review. */
  MailACheckAmountV2: { isEdit?: boolean } | undefined;
  /** The same in its first version. Nothing leads there yet. */
  MailACheckAmount: undefined;
  MailACheckName: undefined;
  MailACheckEditName: undefined;
  MailACheckAddressManual: { isEdit?: boolean };
  MailACheckReview: undefined;
  MailACheckExitModal: undefined;
};
