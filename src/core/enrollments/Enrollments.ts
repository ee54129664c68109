/** The products a customer can be enrolled in, as the back end writes them. */
export const ENROLLMENT_KEYS = {
  crewline: 'crewline',
  vantu_banking_lite: 'vantu_banking_lite',
  vantu_banking: 'vantu_banking',
  vantu_cash_advance: 'vantu_cash_advance',
  vantu_credit_builder: 'vantu_credit_builder',
  vantu_credit_card: 'vantu_credit_card',
  vantu_credit_insights: 'vantu_credit_insights',
  vantu_crypto: 'vantu_crypto',
  vantu_invest: 'vantu_invest',
  /** Loans from before the app; it can't show them. */
  vantu_legacy_loan: 'vantu_legacy_loan',
  /** Pay-later loans made in the retail partner's checkout, with the lending partner. */
  vantu_partner_pos_loan: 'vantu_partner_pos_loan',
  /** Pay-later loans made in the app, which are pockets of their own. */
  vantu_pos_loan: 'vantu_pos_loan',
  vantu_wallet: 'vantu_wallet',
  tamlo_wireless: 'tamlo_wireless',
} as const;

export type EnrollmentKey = keyof typeof ENROLLMENT_KEYS;

export type DisplayStatus = 'ON' | 'OFF';
export type Enrollment = { id: string; display_status: DisplayStatus };
/** A product the customer can hold several times comes as a list. */
export type EnrollmentEntry = Enrollment | Enrollment[];
export type Enrollments = Partial<Record<EnrollmentKey, EnrollmentEntry>>;
export type EnrollmentsReply = { enrollments: Enrollments };
/** The second form of the reply also names a wallet that may only be emptied. */
export type EnrollmentsV2 = Enrollments & { vantu_spend_down?: EnrollmentEntry };
export type EnrollmentsV2Reply = { enrollments: EnrollmentsV2 };
