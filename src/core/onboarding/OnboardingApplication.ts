import type { ApplicationAddress } from '@/core/profile/types';

/** Someone who applies for a product, with what they have told so far. */
export type OnboardingPerson = {
  person_id: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  phone_number?: string;
  /** Where they live. */
  address?: ApplicationAddress;
  mailing_address?: ApplicationAddress;
  /** yyyy-MM-dd */
  dob?: string;
  /** The whole tax id. */
  ssn?: string;
};

export type OnboardingApplication = {
  application_id: string;
  /** The app reads only the first. */
  people: OnboardingPerson[];
};
