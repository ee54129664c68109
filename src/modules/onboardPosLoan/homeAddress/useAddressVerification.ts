/*
 * Sends a form address to the profile's verification, and keeps the outcome in component state,
 * home and mailing apart. Both getters go through verify, which either returns the pair of
 * verified and entered address or throws. State is set only after verify has returned, so a failed
 * check leaves the former pair in place and rejects to the caller.
 */
import { useState } from 'react';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { formatSmartySuggestion } from '@/core/forms/addressVerification/addressValidationConfig';
import { AddressVerificationError } from '@/core/forms/addressVerification/validateAddressBase';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';

type Addresses = {
  homeAddress?: FormAddress;
  mailingAddress?: FormAddress;
  previousAddress?: FormAddress;
};
type Verification = { verified: ApplicationAddress | undefined; unverified: FormAddress };

const FAILED = 'Pay Later Onboarding - Failure - Address verification failed';

/** Checks the addresses of an application, and holds each as it was entered and as the post writes it. */
export function useAddressVerification(addresses: Addresses) {
  const [verifyAddress] = useProfileCommandVerifyAddressMutation();
  const [home, setHome] = useState<Verification>();
  const [mailing, setMailing] = useState<Verification>();

  const verify = async (address: FormAddress, address_type: AddressType): Promise<Verification> => {
    // Without unwrap a failed mutation would resolve to an object with an error; with it the
    // failure is thrown and can be sorted below.
    const reply = await verifyAddress({ address: convertToAddress(address), address_type })
      .unwrap()
      .catch((error) => {
        posLoanOnboardingLogger.error(FAILED, { error });
        // A 400 is taken as a verdict on the address and becomes an AddressVerificationError.
        // Other failures, such as a 500, are thrown on unchanged, so a caller can tell a bad
        // address from a check that didn't happen.
        throw error.status === 400 ? refusal() : error;
      });
    // A request that went through may still carry a refusal. The suggestion that comes with it is
    // dropped.
    if (!reply.is_success) {
      posLoanOnboardingLogger.error(FAILED);
      throw refusal();
    }
    posLoanOnboardingLogger.info(
      'Pay Later Onboarding - Success - Address verification successful',
    );
    // Both forms travel as one value, so a verified address is never shown beside an entry it
    // wasn't made from.
    return { verified: formatSmartySuggestion(reply.suggested_address), unverified: address };
  };

  return {
    verifiedHomeAddress: home?.verified,
    unverifiedHomeAddress: home?.unverified,
    verifiedMailingAddress: mailing?.verified,
    unverifiedMailingAddress: mailing?.unverified,
    /** Checks the address it is given, or else the one that the hook was. */
    getVerifiedHomeAddress: async (
      address: FormAddress | undefined = addresses.previousAddress ?? addresses.homeAddress,
    ) => {
      // Where no argument is given, a previous address goes before the home address. With none of
      // them the call resolves without a request, and what was held stays.
      if (address) setHome(await verify(address, 'HOME'));
    },
    getVerifiedMailingAddress: async () => {
      const { mailingAddress } = addresses;
      if (mailingAddress) setMailing(await verify(mailingAddress, 'MAILING'));
    },
  };
}

const refusal = () => new AddressVerificationError('Address verification failed');
