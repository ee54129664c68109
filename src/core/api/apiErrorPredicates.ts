/** Each recognises one business failure of the back end in the error of a failed request. */

/** Whatever the back end answers, a failure too, has a number. Without one it may be the connection. */
export const hasNoAnswer = (error: unknown) => typeof readMember(error, 'status') === 'string';

/** What was asked for doesn't exist; asking once more wouldn't bring it about. */
export const isNotFound = (error: unknown) => readMember(error, 'status') === 404;

export const isRiskProfileManagementApiError = (error: unknown) =>
  isErrorOfType(error, 400, 'RISK_PROFILE_MANAGEMENT_PHONE_NUMBER_UPDATE_DENIED') ||
  isErrorOfType(error, 400, 'RISK_PROFILE_MANAGEMENT_EMAIL_UPDATE_DENIED') ||
  isErrorOfType(error, 403, 'RISK_DENIED');

/** The account exists already, under the e-mail in the body. */
export const is409ErrorWithEmail = (
  error: unknown,
): error is { status: 409; data: { email: string } } =>
  readMember(error, 'status') === 409 && typeof readMember(error, 'data', 'email') === 'string';

/** The code is wrong, or it holds no longer: expired, used, or tried too often. */
export const isAuthOTPInvalidCodeApiError = (error: unknown) =>
  isErrorOfType(error, 400, 'OTP_CODE_INVALID') ||
  // The lender's word for it.
  isErrorOfType(error, 403, 'INVALID_AUTH0_OTP_CODE');

export const isAuthStepUpPasscodeApiError = (error: unknown) =>
  isErrorOfType(error, 403, 'PASSCODE_STEP_UP_REQUIRED');

/** The update must be sent again with the decision, once the customer's identity is verified. */
export const isIdentityStepUpApiError = (
  error: unknown,
): error is { data: { decision_id: string } } =>
  isErrorOfType(error, 403, 'IDENTITY_STEP_UP_REQUIRED') &&
  typeof readMember(error, 'data', 'decision_id') === 'string';

/** The link of an e-mail can't be used, or not any more. */
export const isDeadLinkApiError = (error: unknown) => isErrorOfType(error, 400, 'LINK_INVALID');

/** The step towards a new passcode is answered already, or too old. */
export const isPasscodeResetStepOverApiError = (error: unknown) =>
  isErrorOfType(error, 400, 'STEP_INVALID');

export const isUsernameTakenApiError = (error: unknown) =>
  isErrorOfType(error, 409, 'USERNAME_TAKEN');

/** The e-mail or phone number belongs to another account. */
export const isEnrollmentConstraintViolationError = (error: unknown) =>
  isErrorOfType(error, 409, 'ENROLLMENT_CONSTRAINT_VIOLATION');

/** The customer's checking account has its bank already, which can be read. */
export const isUserPartnerBankAlreadyAssignedAPIError = (error: unknown) =>
  isErrorOfType(error, 409, 'USER_PARTNER_BANK_ALREADY_ASSIGNED');

/** The application is with the bank already, and nothing in it can be changed. */
export const isApplicationClosedApiError = (error: unknown) =>
  isErrorOfType(error, 409, 'APPLICATION_CLOSED');

/** The customer isn't the one the loan was started for. */
export const isPosLoanOnboardingForbiddenUserError = (error: unknown) =>
  isErrorOfType(error, 403, 'POS_LOAN_FORBIDDEN_USER') ||
  // The lender's word for it.
  (readMember(error, 'status') === 403 &&
    readMember(error, 'data', 'error') === 'UNAUTHORIZED_USER_ACCESS');

/** The lender says that nobody can have this tax id. */
export const isApplicationSSNValidationApiError = (error: unknown) =>
  readMember(error, 'status') === 400 &&
  readMember(error, 'data', 'error') === 'CUSTOMER_DATA_VALIDATION_ERROR' &&
  readMember(error, 'data', 'reason') === 'invalid_ssn';

export const isBankingMoneyMovementStepUpIncorrectInputApiError = (error: unknown) =>
  isErrorOfType(error, 400, 'STEP_UP_INCORRECT_INPUT');

export const isBankingMoneyMovementStepUpExpiredApiError = (error: unknown) =>
  isErrorOfType(error, 400, 'STEP_UP_EXPIRED');

export const isBankingMoneyMovementStepUpMaxAttemptsMetApiError = (error: unknown) =>
  isErrorOfType(error, 400, 'STEP_UP_MAX_ATTEMPTS_MET');

/** Of the command that turns savings backup off: the body brings the texts that tell the customer why it stays on. */
export const isSavingsBackupActiveHoldError = (
  error: unknown,
): error is { data: { display_data: { title: string; description: string } } } =>
  ['title', 'description'].every(
    (text) => typeof readMember(error, 'data', 'display_data', text) === 'string',
  );

export const isGlobalTransferMinimumThresholdNotMetError = (error: unknown) =>
  isErrorWithDisplayCode(error, 'RECEIVE_AMOUNT_MIN_FOR_DESTINATION_NOT_MET', '4015');

export const isGlobalTransferSendLimitError = (error: unknown) =>
  isErrorWithDisplayCode(error, 'SEND_LIMIT_REACHED', '4016');

export const isGlobalTransferPhoneNumberMissingError = (error: unknown) =>
  isErrorWithDisplayCode(error, 'PHONE_NUMBER_MISSING', '4102');

export const isGlobalTransferAddressMissingError = (error: unknown) =>
  isErrorWithDisplayCode(error, 'STREET_ADDRESS_MISSING', '4103');

export const isGlobalTransferAddressFormatError = (error: unknown) =>
  isErrorWithDisplayCode(error, 'ADDRESS_FIELDS_INVALID', '579');

/** A wrong code gets the same answer as a transfer that has yet to be proven by one. */
export const isGlobalTransferStepUpApiError = (
  error: unknown,
): error is { data: { verification_id: string; global_transfer_id: string } } =>
  typeof readMember(error, 'data', 'verification_id') === 'string' &&
  typeof readMember(error, 'data', 'global_transfer_id') === 'string';

export const isGlobalTransferRiskApiError = (error: unknown) =>
  isErrorOfType(error, 403, 'GLOBAL_TRANSFER_RISK_DENIED');

/** Whether a request failed with this status and a body that names the failure so. */
export const isErrorOfType = (error: unknown, status: number, type: string) =>
  readMember(error, 'status') === status && readMember(error, 'data', 'type') === type;

/** Whether a request was refused with texts to display under this name, and this code. */
const isErrorWithDisplayCode = (error: unknown, name: string, code: string) =>
  readMember(error, 'status') === 400 &&
  readMember(error, 'data', 'data', 'display_data', name, 'code') === code;

/** The member at the end of a path, or nothing when any part of the path is missing. */
export const readMember = (value: unknown, ...path: string[]): unknown =>
  path.reduce<unknown>((held, name) => (held as Record<string, unknown> | null)?.[name], value);
