import { isTruthy } from '@/core/isTruthy';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import type { ProductType } from '@/core/products/productTypes';
import type { ApplicationAddress } from '@/core/profile/types';
import type { DetermineStateData } from './nextScreen/determineStateData';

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

type Part = 'phone' | 'name' | 'email' | 'mailing address';

/** What a product's own steps don't ask for can't hold its application up. */
const NOT_ASKED_FOR: Partial<Record<ProductType, Part[]>> = {
  vantu_pos_loan: ['mailing address'],
  vantu_credit_builder: ['phone', 'name', 'email', 'mailing address'],
};

/** Cards from a store can be activated by people without a tax id. */
export function isApplicationReadyToSubmit(
  { people, product_type }: OnboardingApplication,
  isTaxIdOptional = false,
): boolean {
  const person = people[0];
  if (!person) return false;
  const notAskedFor = (product_type && NOT_ASKED_FOR[product_type]) ?? [];
  const isReady: Record<Part, boolean> = {
    phone: isPhoneReadyToSubmit(person.phone_number),
    name: isNameReadyToSubmit(person.first_name, person.last_name),
    email: isEmailReadyToSubmit(person.email),
    'mailing address': isAddressReadyToSubmit(person.mailing_address),
  };
  return (
    Object.entries(isReady).every(([part, ready]) => ready || notAskedFor.includes(part as Part)) &&
    isAddressReadyToSubmit(person.address) &&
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
