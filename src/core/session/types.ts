import type { Auth0Token } from '@/core/auth/Auth0Token';
import type { DisplayStatus, EnrollmentKey, Enrollments } from '@/core/enrollments/Enrollments';

/** What the app keeps of a signed-in customer; times are milliseconds since the epoch. */
export type Session = {
  createdTime: number;
  enrollments?: Enrollments;
  enrollmentsDisplay?: Partial<Record<EnrollmentKey, DisplayStatus>>;
  expirationTime: number;
  /** The passcode is asked for, so that there are no tokens. */
  isClosed?: true;
  /** No tab has closed it: the browser was unused for long. A page that was open meanwhile decides by itself. */
  isUnused?: true;
  isStepUpToken: boolean;
  /** Encrypts the refresh token that a returning customer's passcode gives back. */
  passcodeLoginEncryptionKey?: string;
  passcodeUserEmail?: string;
  refreshToken?: string;
  ssnVerificationUserEmail?: string;
  token: Auth0Token;
  /** Absent until the identity has an account with us. */
  userId?: string;
  idToken?: string;
};
