import { formatApplicationDateForDisplay } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatApplicationSsnOrItinForDisplay } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import type { OnboardingPerson } from '@/core/onboarding/OnboardingApplication';
import type { IdentityInfo } from '@/domain/onboarding/banking/useUpdateIdentityInfo';

/** What an application has already of who the applicant is, as the form shows it. */
export const knownIdentityOf = ({
  dob = '',
  ssn = '',
}: Partial<OnboardingPerson> = {}): IdentityInfo => ({
  dateOfBirth: formatApplicationDateForDisplay(dob),
  ssnOrItin: formatApplicationSsnOrItinForDisplay(ssn),
});
