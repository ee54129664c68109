import { formatApplicationDateForDisplay } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatApplicationSsnOrItinForDisplay } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import {
  selectApplicationPersonDateOfBirth,
  selectApplicationPersonSsn,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';

/** What the application has already, as the fields show it. */
export const useKnownIdentity = () => ({
  dateOfBirth: formatApplicationDateForDisplay(
    useAppSelector(selectApplicationPersonDateOfBirth) ?? '',
  ),
  ssnOrItin: formatApplicationSsnOrItinForDisplay(useAppSelector(selectApplicationPersonSsn) ?? ''),
});
