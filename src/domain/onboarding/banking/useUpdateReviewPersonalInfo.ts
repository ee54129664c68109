import type { FormAddress } from '@/core/forms/address/addressShapes';
import type {
  OnboardingApplication,
  OnboardingPerson,
} from '@/core/onboarding/OnboardingApplication';
import { isSubmitted } from '../arrivals';
import { applicantOf } from './applicantOf';
import { dobsMatch, doStringsMatch, ssnsMatch } from './matching';
import { useUpdatePersonAddresses } from './useUpdateContactInfo';
import { forApplication, type IdentityInfo, useUpdateIdentityInfo } from './useUpdateIdentityInfo';
import { useUpdateNameIfNeeded } from './useUpdateNameIfNeeded';

/** All that an applicant has answered, as the review shows it. */
export type ReviewedDetails = IdentityInfo & {
  firstName: string;
  lastName: string;
  homeAddress: FormAddress;
  sendCardToDifferentAddress?: boolean;
  mailingAddress?: FormAddress;
};

type Review = { application?: OnboardingApplication; formData: ReviewedDetails };

/**
 * Gives a function that saves what an applicant has corrected on the review, and ends with the
 * application as it can be submitted.
 */
export function useUpdateReviewPersonalInfo() {
  const updateName = useUpdateNameIfNeeded();
  const updateIdentityInfo = useUpdateIdentityInfo();
  const updateAddresses = useUpdatePersonAddresses();

  return async ({ application, formData }: Review): Promise<OnboardingApplication> => {
    const { person } = applicantOf(application);
    // An earlier try to submit it has arrived.
    if (application && isSubmitted(application)) return application;
    if (!isSameName(person, formData)) await updateName({ application, ...formData });
    if (!isSameIdentity(person, formData)) await updateIdentityInfo({ application, ...formData });
    return updateAddresses({ application, ...formData });
  };
}

const isSameName = (person: OnboardingPerson, { firstName, lastName }: ReviewedDetails) =>
  doStringsMatch(person.first_name, firstName) && doStringsMatch(person.last_name, lastName);

function isSameIdentity(person: OnboardingPerson, typed: ReviewedDetails) {
  const { ssn, dob } = forApplication(typed);
  return ssnsMatch(person.ssn, ssn) && dobsMatch(person.dob, dob);
}
