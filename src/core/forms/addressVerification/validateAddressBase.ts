import { useCallback, useMemo, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import type {
  AddressVerificationRequest,
  AddressVerificationResponse,
} from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';
import type { VerifiedUSPSAddress } from '../address/addressShapes';
import {
  type AddressErrors,
  type AddressValidationConfig,
  type AddressValidationState,
  canSubmitSuggestedAddress,
  formatSmartySuggestion,
} from './addressValidationConfig';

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

export function formatAddressValidationErrorForLogging(errors: AddressErrors) {
  const statesThat = (hasFailed: boolean) =>
    Object.entries(errors)
      .filter(([, failed]) => failed === hasFailed)
      .map(([state]) => state);
  return { failedValidations: statesThat(true), passedValidations: statesThat(false) };
}

export type AddressValidationFindings = {
  errors: AddressErrors;
  suggestedAddress: VerifiedUSPSAddress | undefined;
};

type Validate<Body> = (body: Body) => Promise<VerifiedAddressOutcome | undefined>;

const NOTHING_FOUND: AddressValidationFindings = { errors: {}, suggestedAddress: undefined };

/**
 * Checks addresses and holds what the last check found. The pair keeps its identity until one of its
 * members changes.
 */
export function useValidateAddressBase<Body extends Partial<AddressVerificationRequest>>(
  request: AddressVerificationCall<Body>,
  config: AddressValidationConfig,
): [Validate<Body>, AddressValidationFindings] {
  const [findings, setFindings] = useState(NOTHING_FOUND);
  const latest = useLatestRef({ request, config });

  const validate = useCallback<Validate<Body>>(
    async (body) => {
      setFindings(NOTHING_FOUND);
      const { request: send, config: latestConfig } = latest.current;
      try {
        const outcome = await validateAddressBase(send, body, latestConfig);
        setFindings({ errors: {}, suggestedAddress: outcome?.verifiedAddress });
        return outcome;
      } catch (error) {
        if (error instanceof InvalidAddressError) {
          const { errors, formattedSuggestedAddress } = error;
          setFindings({ errors, suggestedAddress: formattedSuggestedAddress });
        }
        throw error;
      }
    },
    [latest],
  );

  return useMemo(() => [validate, findings], [validate, findings]);
}

type InvalidAddress = {
  errors: AddressErrors;
  apiResponse: AddressVerificationResponse;
  formattedSuggestedAddress: VerifiedUSPSAddress | undefined;
};

/** The address was checked and has faults. */
export class InvalidAddressError extends Error {
  override readonly name = 'InvalidAddressError';
  readonly errors: InvalidAddress['errors'];
  readonly apiResponse: InvalidAddress['apiResponse'];
  readonly formattedSuggestedAddress: InvalidAddress['formattedSuggestedAddress'];

  constructor(message: string, findings: InvalidAddress) {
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

  constructor(message: string, { error }: { error?: unknown } = {}) {
    super(message);
    this.error = error;
  }
}

/** The service refused the address itself. */
export class AddressVerificationError extends Error {
  override readonly name = 'AddressVerificationError';
}
