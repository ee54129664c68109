import { useCallback, useMemo, useState } from 'react';
import type { VerifiedUSPSAddress } from '@/core/forms/address/types';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { AddressVerificationRequest } from '@/core/profile/endpoints';
import type { AddressErrors, AddressValidationConfig } from './addressValidationConfig';
import { InvalidAddressError } from './errors';
import {
  type AddressVerificationCall,
  type VerifiedAddressOutcome,
  validateAddressBase,
} from './validateAddressBase';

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
