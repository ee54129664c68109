/*
 * Turns what is known of an applicant into form fields and the filled form back into what the
 * lender takes. The hook joins the profile on file with addresses entered during onboarding, and
 * says which fields may be changed. `toPosLoanApplicant` needs both the edited form and the known
 * one: a tax id that equals the known one, such as the padded 000-00-1234, is sent as an empty
 * string, so the padding never goes out as a number.
 */
import { useMemo } from 'react';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import {
  formatApplicationDateForDisplay,
  formatDisplayDateForApplication,
} from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { useAppSelector } from '@/core/store/hooks';
import { getPosLoanApplicationsProfileEditableStatus } from './applicationsProfile';
import type { PosLoanApplicant, PosLoanApplicationsProfile } from './endpoints';
import {
  selectPosLoanApplicationsProfile,
  selectPosLoanApplicationsProfileAddressFormatted,
  selectPosLoanHomeAddressFormattedV2,
  selectPosLoanPreviousAddressFormattedV2,
} from './posLoanSelectors';

/** Who applies, as fields show it. */
export type PosLoanReviewForm = {
  firstName: string;
  lastName: string;
  /** MM/DD/YYYY */
  dateOfBirth: string;
  /** NNN-NN-NNNN */
  ssnOrItin: string;
  email: string;
  /**
   * May be missing where no address was entered or is on file; the applicant is then built from an
   * empty address.
   */
  homeAddress?: FormAddress;
  /**
   * Where it is missing, the applicant has no `previous_address` field at all.
   */
  previousAddress?: FormAddress;
};

/** Of a tax id that is on file only the end is known. No real one begins so. */
const addSsnOrItinPadding = (lastFour = '') => (lastFour ? `000-00-${lastFour}` : '');

/**
 * A field is locked unless the profile says otherwise, so everything is locked while no profile
 * has been read.
 */
const editableFlagsOf = (profile: PosLoanApplicationsProfile = {}) => ({
  firstNameEditable: profile.first_name?.editable ?? false,
  lastNameEditable: profile.last_name?.editable ?? false,
  dateOfBirthEditable: profile.dob?.editable ?? false,
  ssnOrItinEditable: profile.last_four_ssn?.editable ?? false,
  emailEditable: profile.email?.editable ?? false,
  homeAddressEditable: profile.address?.editable ?? false,
});
export type PosLoanEditableFlags = ReturnType<typeof editableFlagsOf>;

/** What is known of the applicant, and what of it they may change. */
export function usePosLoanOnboardingApplicationReviewFormData() {
  const profile = useAppSelector(selectPosLoanApplicationsProfile);
  const chosenAddress = useAppSelector(selectPosLoanHomeAddressFormattedV2);
  const addressOnFile = useAppSelector(selectPosLoanApplicationsProfileAddressFormatted);
  const previousAddress = useAppSelector(selectPosLoanPreviousAddressFormattedV2);
  // An address entered during onboarding goes before the one on file.
  const homeAddress = chosenAddress ?? addressOnFile;
  // Gives the same objects from render to render until the profile or an address changes, so
  // effects and memos that depend on them don't run each time.
  return useMemo(() => {
    const { first_name, last_name, email, dob, last_four_ssn } = profile ?? {};
    // Text fields start as strings even without a profile. Last digits 1234 become 000-00-1234,
    // and missing ones an empty field.
    const state: PosLoanReviewForm = {
      firstName: first_name?.value ?? '',
      lastName: last_name?.value ?? '',
      email: email?.value ?? '',
      dateOfBirth: formatApplicationDateForDisplay(dob?.value ?? ''),
      ssnOrItin: addSsnOrItinPadding(last_four_ssn?.value),
      homeAddress,
      previousAddress,
    };
    return {
      state,
      editableInputFlags: editableFlagsOf(profile),
      editableStatus: getPosLoanApplicationsProfileEditableStatus(profile),
    };
  }, [profile, homeAddress, previousAddress]);
}

/** Who applies, as the lender takes it. A tax id goes along only where it was typed anew. */
export const toPosLoanApplicant = (
  form: PosLoanReviewForm,
  known: PosLoanReviewForm,
): PosLoanApplicant => ({
  first_name: form.firstName.trim(),
  last_name: form.lastName.trim(),
  email: form.email.trim(),
  dob: formatDisplayDateForApplication(form.dateOfBirth),
  ssn:
    form.ssnOrItin === known.ssnOrItin ? '' : formatDisplaySsnOrItinForApplication(form.ssnOrItin),
  address: convertToAddress(form.homeAddress ?? {}),
  ...(form.previousAddress && { previous_address: convertToAddress(form.previousAddress) }),
});
