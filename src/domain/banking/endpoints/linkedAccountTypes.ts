export const LinkedAccountStatus = {
  Active: 'ACTIVE',
  Expired: 'EXPIRED',
  Unlinked: 'UNLINKED',
  ManualReviewPending: 'MANUAL_REVIEW_PENDING',
  ManualReviewDeclined: 'MANUAL_REVIEW_DECLINED',
  AutomaticMicroDepositPending: 'AUTOMATIC_MICRO_DEPOSIT_PENDING',
  SameDayMicroDepositPending: 'SAME_DAY_MICRO_DEPOSIT_PENDING',
  AutomaticVerificationExpired: 'AUTOMATED_VERIFICATION_EXPIRED',
  Declined: 'DECLINED',
} as const;
export type LinkedAccountStatus = (typeof LinkedAccountStatus)[keyof typeof LinkedAccountStatus];

export const LinkedAccountPermission = {
  /** Money may be taken from the account. */
  OdfiPull: 'ODFI_PULL',
  /** Money may be sent to it. */
  OdfiPush: 'ODFI_PUSH',
  CanUnlink: 'CAN_UNLINK',
} as const;
export type LinkedAccountPermission =
  (typeof LinkedAccountPermission)[keyof typeof LinkedAccountPermission];

/** An account at another bank. */
export type LinkedAccount = {
  linked_account_id: string;
  account_name: string;
  display_name: string;
  /** Dollars; absent until the other bank was asked. */
  available_balance?: number;
  account_number_last_four: string;
  status: LinkedAccountStatus;
  permissions: LinkedAccountPermission[];
  plaid_institution_name?: string;
  plaid_account_subtype?: string;
};

/** With it the bank-linking session opens. */
export type LinkTokenReply = { link_token: string };
