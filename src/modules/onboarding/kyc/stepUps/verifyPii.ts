import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';

/** What one of the forms asks for once more. */
export type PiiForm =
  { firstName: string; lastName: string } | { dateOfBirth: string } | { ssnOrItin: string };

/** The same in the back end's words. */
export function verifyPiiOf(form: PiiForm) {
  if ('firstName' in form) {
    return { first_name: form.firstName.trim(), last_name: form.lastName.trim() };
  }
  if ('dateOfBirth' in form) return { dob: formatDisplayDateForApplication(form.dateOfBirth) };
  return { tin: formatDisplaySsnOrItinForApplication(form.ssnOrItin) };
}
