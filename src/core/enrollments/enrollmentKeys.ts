/** The products a customer can be enrolled in, as the back end writes them. */
export const ENROLLMENT_KEYS = {
  VANTU_BANKING: 'vantu_banking',
  VANTU_BANKING_LITE: 'vantu_banking_lite',
  VANTU_CASH_ADVANCE: 'vantu_cash_advance',
  VANTU_CREDIT_BUILDER: 'vantu_credit_builder',
  VANTU_CREDIT_CARD: 'vantu_credit_card',
  VANTU_CREDIT_INSIGHTS: 'vantu_credit_insights',
  VANTU_CREWLINE: 'vantu_crewline',
  VANTU_CRYPTO: 'vantu_crypto',
  VANTU_INVEST: 'vantu_invest',
  VANTU_LOANS: 'vantu_loans',
  VANTU_PARTNER_POS_LOAN: 'vantu_partner_pos_loan',
  VANTU_POS_LOAN: 'vantu_pos_loan',
  VANTU_SPEND_DOWN: 'vantu_spend_down',
  VANTU_WALLET: 'vantu_wallet',
  VANTU_WIRELESS: 'vantu_wireless',
} as const;

export type EnrollmentKey = (typeof ENROLLMENT_KEYS)[keyof typeof ENROLLMENT_KEYS];
