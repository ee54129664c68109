/*
 * Writes the answers of the application's pages to the profile and the application. Each hook
 * compares the form's values with the profile that the caller hands in, converts what differs, and
 * awaits the mutations in turn; unwrap makes a failed one throw, which keeps the later steps from
 * running. Two of the hooks end with submitIfPreQual, so a submission follows only on writes that
 * went through. Refs remember what was sent before, as the profile alone can't tell.
 */
import { useRef } from 'react';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { areAddressesEqual } from '@/core/forms/address/compareAddresses';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import {
  useUpdateProfileUserOnboardingDOBMutation,
  useUpdateProfileUserOnboardingEmailMutation,
  useUpdateProfileUserOnboardingIncomeMutation,
  useUpdateProfileUserOnboardingNameMutation,
  useUpdateProfileUserOnboardingSSNLast4Mutation,
  useUpdateProfileUserOnboardingSSNMutation,
} from '@/core/profile/profileMutations';
import type { ApplicationAddress, ProfileUser } from '@/core/profile/types';
import { useLazySelector } from '@/core/store/hooks';
import { doStringsMatch } from '@/domain/onboarding/banking/matching';
import {
  useUpdateProfileUserOpenHomeAddressMutation,
  useUpdateProfileUserOpenMailingAddressMutation,
  useUpdateProfileUserRestrictedMailingAddressMutation,
} from '@/domain/profile/addressCommands';
import { selectCreditCardApplication } from './applicationSelectors';
import { useCreditCardUpdateApplicationEmailMutation } from './creditCardOnboardingApi';
import { NO_APPLICATION, useSubmitIfPreQual } from './useCreditCardApplication';

/*
 * Each gives a function that saves one page of answers. Only what differs from the profile is written,
 * one after the other: the first failure ends it, and nothing is submitted. The profile's copy doesn't
 * follow every change, so whoever comes back to a page has such an answer written again.
 */

type Profile = ProfileUser | undefined;

export type ProfileAnswers = {
  firstName?: string;
  lastName?: string;
  email?: string;
  homeAddress: FormAddress;
  mailingAddress?: FormAddress;
};

/**
 * Gives the address to write, or undefined when there is nothing to write. Both sides go through
 * convertToAddress first, so that two notations of one address aren't taken for a change. A caller
 * that passes no known address wants a filled-in one written whatever the profile says.
 */
const changedAddress = (
  address: FormAddress | undefined,
  known: ApplicationAddress | undefined,
) => {
  if (!address || isEmptyAddress(address)) return undefined;
  const next = convertToAddress(address);
  return areAddressesEqual(next, known && convertToAddress(known)) ? undefined : next;
};

export function useCreditCardUpdateProfileInfoNonKyc() {
  const [updateName] = useUpdateProfileUserOnboardingNameMutation();
  const [updateEmail] = useUpdateProfileUserOnboardingEmailMutation();
  const [updateHomeAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  const [updateMailingAddress] = useUpdateProfileUserOpenMailingAddressMutation();
  const isMailingSent = useRef(false);

  return async (
    { firstName, lastName, email, homeAddress, mailingAddress }: ProfileAnswers,
    profile: Profile,
  ) => {
    // The two names are written together, so one that differs sends both: "Ann Lee" changed to
    // "Ann Ray" writes Ann again too.
    const isSameName =
      doStringsMatch(firstName, profile?.first_name) &&
      doStringsMatch(lastName, profile?.last_name);
    if (firstName && lastName && !isSameName) await updateName({ firstName, lastName }).unwrap();
    if (email && !doStringsMatch(email, profile?.email)) await updateEmail({ email }).unwrap();
    const home = changedAddress(homeAddress, profile?.home_address);
    if (home) await updateHomeAddress(home).unwrap();
    // An address that was saved and then given up would still get the card.
    const mailing = isMailingSent.current
      ? changedAddress(mailingAddress ?? homeAddress, undefined)
      : changedAddress(mailingAddress, profile?.mailing_address);
    if (mailing) {
      // Set before the request, since one that fails may still have reached the server. From then
      // on the profile's copy isn't compared with, and a mailing address that was given up is
      // replaced by the home address.
      isMailingSent.current = true;
      await updateMailingAddress(mailing).unwrap();
    }
  };
}

export type PersonalAnswers = {
  /** MM/DD/YYYY */
  dateOfBirth: string;
  /** NNN-NN-NNNN, or the last four digits of a number that is known. */
  ssnOrItin?: string;
  ssnLastFour?: string;
  /** Whole dollars. */
  income: number;
};

export function useCreditCardUpdatePersonalInfoNonKyc() {
  const [updateLastFour] = useUpdateProfileUserOnboardingSSNLast4Mutation();
  const [updateSsn] = useUpdateProfileUserOnboardingSSNMutation();
  const [updateBirthDate] = useUpdateProfileUserOnboardingDOBMutation();
  const [updateIncome] = useUpdateProfileUserOnboardingIncomeMutation();
  const [submitIfPreQual, { isLoading }] = useSubmitIfPreQual();

  const save = async (
    { ssnLastFour, ssnOrItin, dateOfBirth, income }: PersonalAnswers,
    profile?: Profile,
  ) => {
    // The profile is compared in the format that is sent, not in the one the customer typed.
    const dob = formatDisplayDateForApplication(dateOfBirth);
    // The number isn't compared with the profile, so it is written at each save. The last four
    // digits win when both are given; with neither, this throws before anything has been written.
    if (ssnLastFour) await updateLastFour({ ssnLastFour }).unwrap();
    else if (ssnOrItin) {
      await updateSsn({ ssn: formatDisplaySsnOrItinForApplication(ssnOrItin) }).unwrap();
    } else throw new Error('SSN or ITIN is required');
    if (!doStringsMatch(dob, profile?.dob)) await updateBirthDate({ dob }).unwrap();
    // Without a profile the known income is undefined, which differs from any number, so even 0 is
    // written.
    if (income !== profile?.annual_income_dollars) {
      await updateIncome({ annualIncomeDollars: income }).unwrap();
    }
    return submitIfPreQual();
  };
  // This isLoading comes from the submission and doesn't cover the writes that go before it.
  return [save, { isLoading }] as const;
}

export function useCreditCardUpdatePersonalInfoKyc() {
  const getApplication = useLazySelector(selectCreditCardApplication);
  const [updateIncome] = useUpdateProfileUserOnboardingIncomeMutation();
  const [updateApplicationEmail] = useCreditCardUpdateApplicationEmailMutation();
  const isEmailSent = useRef(false);

  return async ({ income, email }: { income: number; email: string }, profile: Profile) => {
    // Read at the moment of saving, not at render, and checked before the income is written, so
    // that a missing application leaves the profile as it was.
    const application = getApplication();
    if (!application) throw new Error(NO_APPLICATION);
    if (income !== profile?.annual_income_dollars) {
      await updateIncome({ annualIncomeDollars: income }).unwrap();
    }
    // The profile keeps the address it has: its details are locked.
    if (isEmailSent.current || email !== profile?.email) {
      const { application_id } = application;
      // Once B was sent in place of the profile's A, going back to A has to be sent as well: A
      // equals the profile, but the application may hold B.
      isEmailSent.current = true;
      await updateApplicationEmail({ application_id, email }).unwrap();
    }
  };
}

export function useCreditCardUpdateProfileInfoKyc() {
  const [updateMailingAddress] = useUpdateProfileUserRestrictedMailingAddressMutation();
  const [submitIfPreQual, { isLoading }] = useSubmitIfPreQual();
  const isMailingSent = useRef(false);

  const save = async ({ mailingAddress }: { mailingAddress?: FormAddress }, profile: Profile) => {
    // After a first attempt the profile's address no longer counts as known, so an address that is
    // filled in gets written again even if it looks unchanged.
    const known = isMailingSent.current ? undefined : profile?.mailing_address;
    const mailing = changedAddress(mailingAddress, known);
    if (mailing) {
      isMailingSent.current = true;
      await updateMailingAddress(mailing).unwrap();
    }
    return submitIfPreQual();
  };
  return [save, { isLoading }] as const;
}
