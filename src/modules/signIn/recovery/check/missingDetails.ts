import type { DupeAccountCheck } from '@/core/authUser/accountRecoveryTypes';

const ITEMS = [
  ['application_id', 'Application Id'],
  ['first_name', 'First Name'],
  ['last_name', 'Last Name'],
  ['dob', 'DOB'],
  ['ssn', 'SSN'],
  ['phone_number', 'Phone Number'],
  ['email', 'Email'],
] as const;

const HOME_ADDRESS = ['address1', 'city', 'state', 'postal_code', 'country_code'] as const;

/** What an account can't be looked up without, by the names that logs know. */
export function missingDetails(details: Partial<DupeAccountCheck> = {}): string[] {
  const missing: string[] = ITEMS.filter(([field]) => !details[field]).map(([, label]) => label);
  if (HOME_ADDRESS.some((field) => !details[field])) missing.push('Home Address');
  return missing;
}
