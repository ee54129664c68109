import { isTruthy } from '@/core/isTruthy';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import type { ApplicationAddress } from '@/core/profile/types';
import type { DetermineStateData } from './determineStateData';

/** Whether each part of an application is complete enough to be submitted. */

export const isPhoneReadyToSubmit = (phoneNumber?: string) => isFilled(phoneNumber);

export const isNameReadyToSubmit = (firstName?: string, lastName?: string) =>
  isFilled(firstName) && isFilled(lastName);

export const isEmailReadyToSubmit = (email?: string) => isFilled(email);

export const isAddressReadyToSubmit = (address?: Partial<ApplicationAddress>) =>
  [address?.address1, address?.city, address?.state, address?.postal_code].every(isFilled);

/** Takes the whole tax id or, where a partner vouches for the rest, its last four digits. */
export const isIdentityReadyToSubmit = (dob?: string, taxId?: string, isTaxIdOptional = false) =>
  isFilled(dob) && (isTaxIdOptional || isFilled(taxId));

/** Cards from a store can be activated by people without a tax id. */
export function isApplicationReadyToSubmit(
  application: OnboardingApplication,
  isTaxIdOptional = false,
) {
  const person = application.people[0];
  return (
    isTruthy(person) &&
    isPhoneReadyToSubmit(person.phone_number) &&
    isNameReadyToSubmit(person.first_name, person.last_name) &&
    isEmailReadyToSubmit(person.email) &&
    isAddressReadyToSubmit(person.address) &&
    isAddressReadyToSubmit(person.mailing_address) &&
    isIdentityReadyToSubmit(person.dob, person.ssn, isTaxIdOptional)
  );
}

/**
 * Whether the customer has yet to choose a product. Whoever comes for a certain product, by a
 * partner, or with an application that is under way, has chosen.
 */
export const isPreV1FrontDoorState = ({
  frontDoorEnabled,
  onboardingFrontDoorState,
  application,
  partner,
  partnerChannel,
  productIntent,
  posLoanId,
  DDACrossSellEntryPoint,
}: DetermineStateData) =>
  Boolean(frontDoorEnabled) &&
  !onboardingFrontDoorState?.visited &&
  ![application, partner, partnerChannel, productIntent, posLoanId, DDACrossSellEntryPoint].some(
    isTruthy,
  );

const isFilled = (text?: string) => Boolean(text?.trim());
