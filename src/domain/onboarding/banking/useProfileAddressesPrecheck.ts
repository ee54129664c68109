import { convertToAddress } from '@/core/forms/address/addressShapes';
import {
  type AddressValidationConfig,
  type AddressValidationState,
  defaultAddressPrecheckConfig,
} from '@/core/forms/addressVerification/addressValidationConfig';
import {
  InvalidAddressError,
  validateAddressBase,
} from '@/core/forms/addressVerification/validateAddressBase';
import type { AddressVerificationRequest } from '@/core/profile/endpoints';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';

type PrecheckedAddress = {
  /** The bank takes it. */
  isValid: boolean;
  /** The post writes it the same. */
  isStandardized: boolean;
  suggestedVerifiedAddress?: ApplicationAddress;
};

export type AddressesPrecheck = {
  homeAddress: PrecheckedAddress;
  mailingAddress: PrecheckedAddress;
};

export class AddressesPrecheckFailedError extends Error {
  override readonly name = 'AddressesPrecheckFailedError';
}

/** Mail reaches all of these; nobody can live there. */
const NO_HOMES: AddressValidationState[] = [
  'CMRA',
  'MILITARY',
  'COMMERCIAL',
  'PO_BOX',
  'PRIVATE_PO_BOX',
];

const CONFIG: Record<AddressType, AddressValidationConfig> = {
  HOME: defaultAddressPrecheckConfig,
  MAILING: { ...defaultAddressPrecheckConfig, validationOptOuts: NO_HOMES },
};

const NOT_GIVEN: PrecheckedAddress = { isValid: false, isStandardized: false };

type KnownAddresses = { homeAddress?: ApplicationAddress; mailingAddress?: ApplicationAddress };

/**
 * Gives a function that tells which of the addresses on file a bank would take, so that the customer
 * isn't asked for them again.
 */
export function useProfileAddressesPrecheck() {
  const [verify] = useProfileCommandVerifyAddressMutation();
  const request = (body: AddressVerificationRequest) => verify(body).unwrap();

  const precheck = async (
    address_type: AddressType,
    address: ApplicationAddress | undefined,
  ): Promise<PrecheckedAddress> => {
    if (!address) return NOT_GIVEN;
    const body = { address: convertToAddress(address), address_type, no_trace: true } as const;
    try {
      const outcome = await validateAddressBase(request, body, CONFIG[address_type]);
      return {
        isValid: true,
        isStandardized: true,
        suggestedVerifiedAddress: outcome?.verifiedAddress,
      };
    } catch (error) {
      if (error instanceof InvalidAddressError) return findingsOf(error);
      throw error;
    }
  };

  return async ({ homeAddress, mailingAddress }: KnownAddresses): Promise<AddressesPrecheck> => {
    try {
      const [home, mailing] = await Promise.all([
        precheck('HOME', homeAddress),
        precheck('MAILING', mailingAddress),
      ]);
      return { homeAddress: home, mailingAddress: mailing };
    } catch (error) {
      const cause = error instanceof Error ? error.message : String(error);
      throw new AddressesPrecheckFailedError(`Failed to precheck addresses: ${cause}`);
    }
  };
}

function findingsOf({ errors, formattedSuggestedAddress }: InvalidAddressError): PrecheckedAddress {
  if (errors.SUGGESTED_ADDRESS_VALIDATION) throw new Error('Smarty suggested address is invalid');
  return {
    isValid: ![...NO_HOMES, 'DELIVERABLE' as const].some((state) => errors[state]),
    isStandardized: !errors.STANDARDIZED,
    suggestedVerifiedAddress:
      formattedSuggestedAddress && convertToAddress(formattedSuggestedAddress),
  };
}
