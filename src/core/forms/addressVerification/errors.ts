/*
 * Gives each way that validation can fail its own error class, so that callers can tell a faulty
 * address from a failed request. InvalidAddressError carries the results of the checks and the
 * service's answer, while the request error carries the underlying cause.
 */
import type { VerifiedUSPSAddress } from '@/core/forms/address/types';
import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import type { AddressErrors } from './addressValidationConfig';

type Findings = {
  errors: AddressErrors;
  apiResponse: AddressVerificationResponse;
  formattedSuggestedAddress: VerifiedUSPSAddress | undefined;
};

/** The address was checked and has faults. */
export class InvalidAddressError extends Error {
  /**
   * Set as a literal, so callers can compare the name without importing the class.
   */
  override readonly name = 'InvalidAddressError';
  readonly errors: Findings['errors'];
  readonly apiResponse: Findings['apiResponse'];
  readonly formattedSuggestedAddress: Findings['formattedSuggestedAddress'];

  constructor(message: string, findings: Findings) {
    super(message);
    this.errors = findings.errors;
    this.apiResponse = findings.apiResponse;
    this.formattedSuggestedAddress = findings.formattedSuggestedAddress;
  }
}

/** The address couldn't be checked. */
export class AddressValidationRequestFailedError extends Error {
  override readonly name = 'AddressValidationRequestFailedError';
  /** Of the failed request. */
  readonly error?: unknown;

  /**
   * Both the argument and its field may be left out, for instance when the service answered
   * without success and nothing was thrown; error is then undefined.
   */
  constructor(message: string, { error }: { error?: unknown } = {}) {
    super(message);
    this.error = error;
  }
}

/** The service refused the address itself. */
export class AddressVerificationError extends Error {
  override readonly name = 'AddressVerificationError';
}
