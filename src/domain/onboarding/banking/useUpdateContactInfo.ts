import { isApplicationClosedApiError } from '@/core/api/apiErrorPredicates';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { addressesMatch } from '@/core/forms/address/compareAddresses';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { useUpdateProfileUserOnboardingEmailMutation } from '@/core/profile/profileMutations';
import { PATIENT, useAwaitApplication } from '../answers/useAwaitApplication';
import {
  useUpdateHomeAddressMutation,
  useUpdateMailingAddressMutation,
  useUpdatePersonEmailMutation,
} from '../onboardingCommandsApi';
import { APIError } from '../onboardingErrors';
import { accountHolderOf, applicantOf } from './applicantOf';
import { doStringsMatch } from './matching';

type ContactInfo = {
  application?: OnboardingApplication;
  email: string;
  homeAddress: FormAddress;
  /** Without it, post goes home. */
  mailingAddress?: FormAddress;
};

/** Gives a function that saves how an applicant is reached and ends once the application shows it. */
export function useUpdateContactInfo() {
  const [updateProfileEmail] = useUpdateProfileUserOnboardingEmailMutation();
  const [updatePersonEmail] = useUpdatePersonEmailMutation();
  const [updateHome] = useUpdateHomeAddressMutation();
  const [updateMailing] = useUpdateMailingAddressMutation();
  const awaitApplication = useAwaitApplication(PATIENT);

  return async ({ application, email, homeAddress, mailingAddress: entered }: ContactInfo) => {
    const { ids } = accountHolderOf(application);
    const mailingAddress = entered && !isEmptyAddress(entered) ? entered : homeAddress;

    await updateProfileEmail({ email }).unwrap();
    await updatePersonEmail({ ...ids, email }).unwrap();
    await updateHome({ ...ids, ...convertToAddress(homeAddress) }).unwrap();
    await updateMailing({ ...ids, ...convertToAddress(mailingAddress) }).unwrap();
    return awaitApplication(
      ids.application_id,
      ({ people: [person] }) =>
        doStringsMatch(person?.email, email) &&
        addressesMatch(homeAddress, person?.address) &&
        addressesMatch(mailingAddress, person?.mailing_address),
    );
  };
}

type Addresses = {
  application?: OnboardingApplication;
  homeAddress: FormAddress;
  sendCardToDifferentAddress?: boolean;
  mailingAddress?: FormAddress;
};

/** Gives a function that saves those of an applicant's addresses that changed. */
export function useUpdatePersonAddresses() {
  const [updateHome] = useUpdateHomeAddressMutation();
  const [updateMailing] = useUpdateMailingAddressMutation();
  const awaitApplication = useAwaitApplication(PATIENT);

  return async ({
    application,
    homeAddress,
    sendCardToDifferentAddress,
    mailingAddress: entered,
  }: Addresses) => {
    const { ids, person } = applicantOf(application);
    const ownMailingAddress = sendCardToDifferentAddress ? entered : undefined;
    const mailingAddress = ownMailingAddress ?? homeAddress;

    if (!addressesMatch(homeAddress, person.address)) {
      await updateHome({ ...ids, ...convertToAddress(homeAddress) })
        .unwrap()
        .catch(failedAs('Failed to update home address'));
    }
    if (ownMailingAddress || !addressesMatch(mailingAddress, person.mailing_address)) {
      await updateMailing({ ...ids, ...convertToAddress(mailingAddress) })
        .unwrap()
        .catch(failedAs('Failed to update mailing address'));
    }
    return awaitApplication(
      ids.application_id,
      ({ people: [shown] }) =>
        addressesMatch(homeAddress, shown?.address) &&
        addressesMatch(mailingAddress, shown?.mailing_address),
    );
  };
}

const failedAs = (message: string) => (error: unknown) => {
  throw isApplicationClosedApiError(error) ? error : new APIError({ message });
};
