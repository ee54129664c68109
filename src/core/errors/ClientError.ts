/** Codes by which callers tell failures apart; the back end uses some of them in its error bodies. */
export const ErrorType = {
  AcceptTCs: 'ACCECT_TCS_ERROR',
  API: 'API_ERROR',
  Client: 'CLIENT_ERROR',
  Forbidden: 'FORBIDDEN',
  InvalidNavigationRoute: 'INVALID_NAVIGATION_ROUTE_ERROR',
  NoApplication: 'NO_APPLICATION_ERROR',
  NoApplicationSSN: 'NO_APPLICATION_SSN_ERROR',
  NoOwnershipToken: 'NO_OWNERSHIP_TOKEN_ERROR',
  NoPersonID: 'NO_PERSON_ID_ERROR',
  NoSessionUserID: 'NO_SESSION_USER_ID_ERROR',
  NoUserID: 'NO_USER_ID_ERROR',
  SubmitApplication: 'SUBMIT_APPLICATION_ERROR',
  StepUp: 'STEP_UP_ERROR',
  Server: 'SERVER_ERROR',
  TooManyRequests: 'TOO_MANY_REQUESTS',
  UserPartnerBankAlreadyAssigned: 'USER_PARTNER_BANK_ALREADY_ASSIGNED',
  UpdateIdentity: 'UPDATE_IDENTITY_ERROR',
  InvalidAuth0Request: 'INVALID_AUTH0_REQUEST',
  UnauthorizedAuth0Request: 'UNAUTHORIZED_AUTH0_REQUEST',
  UnauthorizedUserAccess: 'UNAUTHORIZED_USER_ACCESS',
  InputError: 'INPUT_ERROR',
  UpdateDOB: 'UPDATE_DOB_ERROR',
  UpdateHomeAddress: 'UPDATE_HOME_ADDRESS_ERROR',
  UpdateMailingAddress: 'UPDATE_MAILING_ADDRESS_ERROR',
  UpdateName: 'UPDATE_NAME_ERROR',
  UpdateSSN: 'UPDATE_SSN_ERROR',
  InvalidAuth0OTPCode: 'INVALID_AUTH0_OTP_CODE',
} as const;

export type ErrorType = (typeof ErrorType)[keyof typeof ErrorType];

/** The root of the failures that flows report themselves. */
export class BaseError extends Error {
  override readonly name: string = 'BaseError';
  readonly stackTrace: string;

  constructor({ message }: { message: string }) {
    super(message);
    this.stackTrace = this.stack ?? '';
  }
}

/** A failure found on the device: missing data, a wrong place to go. */
export class ClientError extends BaseError {
  override readonly name = 'ClientError';
  readonly type: ErrorType;

  constructor({ message, type }: { message: string; type: ErrorType }) {
    super({ message });
    this.type = type;
  }
}

/** Whether a failure's own message says what happened. */
export const isClientError = (error: unknown): error is ClientError => error instanceof ClientError;
