import type { EnrollmentKey } from './enrollmentKeys';

export type DisplayStatus = 'ON' | 'OFF';
export type Enrollment = { id: string; display_status: DisplayStatus };
/** A product the customer can hold several times comes as a list. */
export type EnrollmentEntry = Enrollment | Enrollment[];
export type Enrollments = Partial<Record<EnrollmentKey, EnrollmentEntry>>;
export type EnrollmentsReply = { enrollments: Enrollments };
/** The second form of the reply also names a wallet that may only be emptied. */
export type EnrollmentsV2 = Enrollments & { vantu_spend_down?: EnrollmentEntry };
export type EnrollmentsV2Reply = { enrollments: EnrollmentsV2 };
