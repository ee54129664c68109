/*
 * Works out how much of a loan applicant's profile can be edited and whether it is ready to
 * submit, turns a correction into a profile, and merges answers into one. Counting, converting and
 * merging all go through PROFILE_FIELDS, while the readiness checks name their fields themselves.
 * Converting and merging build new objects and leave what they were given unchanged.
 */
import { isTruthy } from '@/core/isTruthy';
import {
  isAddressReadyToSubmit,
  isEmailReadyToSubmit,
  isIdentityReadyToSubmit,
  isNameReadyToSubmit,
} from '../onboarding/readiness';
import type { PosLoanApplicationsProfile, PosLoanCorrection } from './endpoints';

export const PosLoanApplicationsProfileEditableStatus = {
  EDITABLE: 'EDITABLE',
  PARTIALLY_EDITABLE: 'PARTIALLY_EDITABLE',
  UNEDITABLE: 'UNEDITABLE',
} as const;
export type PosLoanApplicationsProfileEditableStatus =
  keyof typeof PosLoanApplicationsProfileEditableStatus;

/**
 * The satisfies clause refuses a name that isn't in the profile, but doesn't notice one that is
 * missing here. A new profile field has to be added by hand, or it is neither counted, converted
 * nor merged.
 */
export const PROFILE_FIELDS = [
  'first_name',
  'last_name',
  'email',
  'address',
  'dob',
  'last_four_ssn',
] as const satisfies (keyof PosLoanApplicationsProfile)[];

/** How much of the profile its applicant may change. */
export function getPosLoanApplicationsProfileEditableStatus(
  profile?: PosLoanApplicationsProfile,
): PosLoanApplicationsProfileEditableStatus {
  // Only an explicit true counts, so a missing profile or field adds nothing. No profile gives 0
  // and UNEDITABLE, two of the six fields give PARTIALLY_EDITABLE.
  const editable = PROFILE_FIELDS.filter((field) => profile?.[field]?.editable === true).length;
  if (editable === 0) return 'UNEDITABLE';
  return editable === PROFILE_FIELDS.length ? 'EDITABLE' : 'PARTIALLY_EDITABLE';
}

export const isProfileNameReady = ({ first_name, last_name }: PosLoanApplicationsProfile) =>
  isNameReadyToSubmit(first_name?.value, last_name?.value);
export const isContactInfoReadyToSubmit = ({ email, address }: PosLoanApplicationsProfile) =>
  isEmailReadyToSubmit(email?.value) && isAddressReadyToSubmit(address?.value);
export const isProfileIdentityReady = ({ dob, last_four_ssn }: PosLoanApplicationsProfile) =>
  isIdentityReadyToSubmit(dob?.value, last_four_ssn?.value);

export const isPosLoanProfileReadyToSubmit = (profile: PosLoanApplicationsProfile) =>
  [isProfileNameReady, isContactInfoReadyToSubmit, isProfileIdentityReady].every((isReady) =>
    isReady(profile),
  );

/** A value that comes alone is there to be corrected. */
export const toProfile = (correction: PosLoanCorrection): PosLoanApplicationsProfile =>
  Object.fromEntries(
    PROFILE_FIELDS.map((name) => {
      const field = correction[name];
      // Being an object isn't enough, because an address that comes alone is one too; a field is
      // known by its 'value' or 'editable' key. A bare 'Ann' becomes { value: 'Ann', editable:
      // true }, while a real field keeps its own editable.
      const isField = typeof field === 'object' && ('value' in field || 'editable' in field);
      return [name, isField ? field : { value: field, editable: true }];
    }),
  );

export type ProfileValues = {
  [Field in keyof PosLoanApplicationsProfile]: NonNullable<
    PosLoanApplicationsProfile[Field]
  >['value'];
};

/** The profile with what was just answered. What wasn't answered stays as it was. */
export const withAnswers = (
  profile: PosLoanApplicationsProfile,
  answers: ProfileValues,
): PosLoanApplicationsProfile => ({
  ...profile,
  ...Object.fromEntries(
    PROFILE_FIELDS.filter((field) => isTruthy(answers[field])).map((field) => [
      field,
      { ...profile[field], value: answers[field] },
    ]),
  ),
});
