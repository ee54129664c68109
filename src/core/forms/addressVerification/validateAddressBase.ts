import { baseLogger } from '@/core/logger/baseLogger';
import type {
  AddressVerificationRequest,
  AddressVerificationResponse,
} from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';
import type {
  AddressErrors,
  AddressValidationConfig,
  AddressValidationState,
} from './addressValidationConfig';
import { AddressValidationRequestFailedError, InvalidAddressError } from './errors';
import { formatAddressValidationErrorForLogging } from './formatAddressValidationErrorForLogging';
import { canSubmitSuggestedAddress, formatSmartySuggestion } from './suggestedAddress';

export const addressValidationLogger = baseLogger.extend('Address Validation');

/** Sends the address to the verification service. */
export type AddressVerificationCall<
  Body extends Partial<AddressVerificationRequest> = AddressVerificationRequest,
> = (body: Body) => Promise<AddressVerificationResponse>;

export type VerifiedAddressOutcome = {
  verifiedAddress: ApplicationAddress | undefined;
  /** Present when the service changed the address. */
  suggestedChanges: unknown;
};

/** Checks one address. Nothing comes back when it couldn't be checked and needn't be. */
export async function validateAddressBase<Body extends Partial<AddressVerificationRequest>>(
  request: AddressVerificationCall<Body>,
  body: Body,
  config: AddressValidationConfig,
): Promise<VerifiedAddressOutcome | undefined> {
  const { requireAPISuccess = true } = config;
  const response = await request(body).catch((error: unknown) => {
    if (requireAPISuccess) throw requestFailed(error);
    addressValidationLogger.warn(
      'Address validation request was unsuccessful. User is allowed to continue anyway',
    );
  });
  if (!response) return undefined;
  if (requireAPISuccess && !response.is_success) {
    const message = 'Address validation failed: is_success = false';
    addressValidationLogger.error(message);
    throw new AddressValidationRequestFailedError(message);
  }

  const canSubmit = canSubmitSuggestedAddress(response.suggested_address);
  addressValidationLogger[canSubmit ? 'info' : 'error'](
    `Verified address response. Success: ${response.is_success}. Can submit suggestion: ${canSubmit}`,
  );
  const verifiedAddress = formatSmartySuggestion(response.suggested_address);
  const errors = errorsOf(response, config);
  if (!Object.values(errors).includes(true)) {
    return { verifiedAddress, suggestedChanges: response.smarty_suggested_changes };
  }
  addressValidationLogger.warn(
    'Address validation failed',
    formatAddressValidationErrorForLogging(errors),
  );
  throw new InvalidAddressError('Address validation failed', {
    errors,
    apiResponse: response,
    formattedSuggestedAddress: verifiedAddress,
  });
}

function requestFailed(error: unknown) {
  addressValidationLogger.error('Address verification request failed');
  return new AddressValidationRequestFailedError('Address validation request failed', { error });
}

function errorsOf(
  response: AddressVerificationResponse,
  { validators, validationOptOuts = [] }: AddressValidationConfig,
): AddressErrors {
  const states = Object.keys(validators) as AddressValidationState[];
  return Object.fromEntries(
    states
      .filter((state) => !validationOptOuts.includes(state))
      .map((state) => [state, !validators[state]?.(response)]),
  );
}
