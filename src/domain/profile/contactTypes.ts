/** By which of the two a customer can be reached. */
export type VerificationType = 'EMAIL' | 'PHONE';

export type CodeContext = 'profileEdit' | 'recoveryEdit' | 'investEdit';

/** The new address or number belongs to another account. */
export const ENROLLMENT_CONSTRAINT_VIOLATION = 'EnrollmentConstraintViolationError';
export type ContactEditError = typeof ENROLLMENT_CONSTRAINT_VIOLATION;

export type VerifyOTPCodeParams = {
  /** The address or number as it was typed. */
  otpSentTo: string;
  verificationType: VerificationType;
  context: CodeContext;
};
