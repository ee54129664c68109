/*
 * Sends a home or mailing address with the applicant's ids, then polls the application until its
 * first person has an equal one. The type is fixed when the hook is called, while the ids are
 * fetched at each save.
 */
import { areAddressesEqual } from '@/core/forms/address/compareAddresses';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import {
  useUpdateHomeAddressMutation,
  useUpdateMailingAddressMutation,
} from '../onboardingCommandsApi';
import { useApplicant } from './useApplicant';
import { useAwaitApplication } from './useAwaitApplication';

/** Gives a function that saves one of the applicant's addresses and ends once the application has it. */
export function useSaveAddress(type: AddressType) {
  const getApplicant = useApplicant();
  const [updateHome] = useUpdateHomeAddressMutation();
  const [updateMailing] = useUpdateMailingAddressMutation();
  const awaitApplication = useAwaitApplication();

  return async (address: ApplicationAddress) => {
    const applicant = getApplicant();
    const update = type === 'HOME' ? updateHome : updateMailing;
    // A refused update rejects here, so polling never starts for an address that wasn't taken.
    await update({ ...applicant, ...address }).unwrap();
    return awaitApplication(applicant.application_id, ({ people: [person] }) =>
      areAddressesEqual(type === 'HOME' ? person?.address : person?.mailing_address, address),
    );
  };
}
