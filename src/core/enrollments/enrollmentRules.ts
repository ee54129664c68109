import {
  ENROLLMENT_KEYS,
  type EnrollmentEntry,
  type EnrollmentKey,
  type Enrollments,
  type EnrollmentsV2,
} from './Enrollments.ts';

/** A product without an account isn't held; the back end may name it all the same. */
export const withAccounts = <Held extends Enrollments>(enrollments: Held): Held =>
  Object.fromEntries(
    Object.entries(enrollments).filter(([, entry]) => [entry].flat().some(Boolean)),
  ) as Held;

export const isEnrollmentOn = (entry?: EnrollmentEntry): boolean =>
  entry !== undefined && [entry].flat().some(({ display_status }) => display_status === 'ON');

/** Also true of an empty list. */
export const isEnrollmentOff = (entry?: EnrollmentEntry): boolean =>
  entry !== undefined && [entry].flat().every(({ display_status }) => display_status === 'OFF');

export const isEnrollmentsListOn = (keys: EnrollmentKey[], enrollments?: Enrollments): boolean =>
  keys.some((key) => isEnrollmentOn(enrollments?.[key]));

export const getEnrollmentId = (entry?: EnrollmentEntry): string | undefined =>
  entry && [entry].flat()[0]?.id;

export const getActiveEnrollmentId = (entry?: EnrollmentEntry): string | undefined =>
  entry && [entry].flat().find((enrollment) => isEnrollmentOn(enrollment))?.id;

/** The checking account in its two forms. */
export const CHECKING: EnrollmentKey[] = ['vantu_banking', 'vantu_banking_lite'];
export const hasClosedChecking = (enrollments?: Enrollments): boolean =>
  isEnrollmentOff(enrollments?.vantu_banking) && !isEnrollmentsListOn(CHECKING, enrollments);

export const PAY_LATER: EnrollmentKey[] = ['vantu_partner_pos_loan', 'vantu_pos_loan'];

/** Whether the customer holds one of these products, and no product besides them. */
export const holdsOnly = (keys: EnrollmentKey[], enrollments?: Enrollments): boolean =>
  isEnrollmentsListOn(keys, enrollments) &&
  !isEnrollmentsListOn(
    Object.values(ENROLLMENT_KEYS).filter((key) => !keys.includes(key)),
    enrollments,
  );

export const isExistingUser = (enrollments: Enrollments): boolean =>
  isEnrollmentsListOn(Object.values(ENROLLMENT_KEYS), enrollments);

export const hasPayLaterEnrollment = (enrollments: Enrollments): boolean =>
  PAY_LATER.some((key) => enrollments[key] !== undefined);

export const hasCreditCardEnrollment = (enrollments: Enrollments): boolean =>
  enrollments.vantu_credit_card !== undefined;

export const isCreditInsightsWalletUser = (enrollments: Enrollments): boolean =>
  isEnrollmentOn(enrollments.vantu_credit_insights) && isEnrollmentOn(enrollments.vantu_wallet);

export const hasWalletEnrollmentV2 = (enrollments: EnrollmentsV2): boolean =>
  isEnrollmentOn(enrollments.vantu_wallet);

export const hasSpendDownEnrollmentV2 = (enrollments: EnrollmentsV2): boolean =>
  isEnrollmentOn(enrollments.vantu_spend_down);
