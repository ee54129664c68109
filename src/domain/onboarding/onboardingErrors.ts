import { BaseError } from '@/core/errors/ClientError';
import type { Applicant } from './answers/useSaveApplicant';

/** A command that the back end refused or didn't answer. */
export class APIError extends BaseError {
  override readonly name = 'APIError';
  readonly type = 'API_ERROR';
  /** Of the failed request, where the thrower knows it. */
  readonly status?: number | string;

  constructor({ message, status }: { message: string; status?: number | string }) {
    super({ message });
    this.status = status;
  }
}

/** The step of an onboarding that failed; callers tell the steps apart by the error's class. */
class StepError extends BaseError {
  constructor(message: string) {
    super({ message });
  }
}

/** There is no session, or a screen was reached without what it needs. */
export class GeneralSessionError extends StepError {}

export class AuthenticationCreateUserError extends StepError {
  /** Of the failed request, with its status and body. */
  readonly originalError: unknown;

  constructor(message: string, originalError: unknown) {
    super(message);
    this.originalError = originalError;
  }
}

/** The back end knows that nobody can have the number. Its reply may repeat that, so it goes no further. */
export class TaxIdRefusedError extends StepError {}

/** For the failure of whatever saves a tax id. */
export function failedToSaveTaxId(error: unknown): never {
  if (!JSON.stringify(error).includes('INVALID_SSN_OR_ITIN_FORMAT')) throw error;
  throw new TaxIdRefusedError('The tax id was refused for its format');
}

/** The person has an account already, but no e-mail by which to get it back. */
export class NoAccountRecoveryEmailError extends StepError {}

/** The application lacks what the check for an existing account compares. */
export class UnableToCheckDupeAccountError extends StepError {}

export class UnableToCheckDupeAccountV2Error extends StepError {
  readonly missingItems: string[];

  constructor(message: string, missingItems: string[]) {
    super(message);
    this.missingItems = missingItems;
  }
}

export class FailedToCheckDupeAccountError extends StepError {}

/** Details of whoever applies, which the profile refused. */
export class NotSavedError extends StepError {
  readonly fields: (keyof Applicant)[];

  constructor(fields: (keyof Applicant)[]) {
    super(`Not saved: ${fields.join(', ')}`);
    this.fields = fields;
  }
}

/** The bank has changed its terms: the customer has to read the new ones first. */
export class NewTermsError extends StepError {
  constructor() {
    super('The terms have changed since they were shown');
  }
}

/** It was left open for too long. Whoever applies again gets a new one. */
export class ApplicationExpiredError extends StepError {
  constructor() {
    super('The application has expired');
  }
}

/** Nothing was submitted yet: the customer stays and can try again. */
export class AcceptTermsAndConditionsFailedError extends StepError {}

export class StartApplicationError extends StepError {
  readonly applicationLeadId: string;
  readonly partner: string;

  constructor(message: string, applicationLeadId: string, partner: string) {
    super(message);
    this.applicationLeadId = applicationLeadId;
    this.partner = partner;
  }
}

export class StartLeadApplicationError extends StepError {
  readonly applicationLeadId: string;

  constructor(message: string, applicationLeadId: string) {
    super(message);
    this.applicationLeadId = applicationLeadId;
  }
}

/** A step of a pay-later loan. */
class PosLoanError extends StepError {
  readonly posLoanId: string;

  constructor(message: string, posLoanId: string) {
    super(message);
    this.posLoanId = posLoanId;
  }
}

export class StartLoanApplicationError extends PosLoanError {}
/** Without an id for loans that start in a store or in the app. */
export class StartPOSLoanError extends PosLoanError {}
export class SubmitPosLoanError extends PosLoanError {}
export class SubmitPosLoanIncomeError extends PosLoanError {}
export class AckPosLoanFactaError extends PosLoanError {}

export class LinkPOSLoanManualAccountError extends StepError {}
export class RetrievePOSLoanError extends StepError {}
export class RetrievePOSLoanTimeoutError extends StepError {}
export class RetrieveWalletDeviceError extends StepError {}
export class RetrieveWalletDeviceTimeoutError extends StepError {}
export class SubmitWalletDeviceError extends StepError {}

export class AddressVerificationError extends StepError {}
export class RetrieveApplicationLeadIdError extends StepError {}

export class ActivateRetailCardLinkError extends StepError {
  /** What the card vault answered. */
  readonly type?: string;

  constructor(message: string, type?: string) {
    super(message);
    this.type = type;
  }
}
