import type { EnrollmentKey } from './enrollmentKeys';
import type { EnrollmentEntry, Enrollments } from './types';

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
