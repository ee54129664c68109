import { ONBOARDING_COUNTRY_CODE } from '@/core/onboarding/onboardingConstants';
import type { ApplicationAddress } from '@/core/profile/types';

/** An address in a form, in the app's words. */
export type FormAddress = {
  addressLine1: string;
  addressLine2?: string;
  city: string;
  /** Two letters. */
  state: string;
  /** Five digits, or nine with a dash. */
  postalCode: string;
  /** A code of two or three letters. */
  country?: string;
};

/** What an address form holds and its schema checks; an empty second line is the empty text. */
export type AddressFormSchema = Required<Omit<FormAddress, 'country'>>;

/** An address that the back end knows or proposes; some lack the country. */
export type VerifiedUSPSAddress = Omit<ApplicationAddress, 'country_code'> & {
  country_code?: string;
};

/** Where a check or a card is to be mailed, as far as it has been entered. */
export type MailACheckAddress = Partial<AddressFormSchema>;

/** How cells hold an address: the back end's lines with the form's postal code. */
export type DisplayAddress = Pick<
  VerifiedUSPSAddress,
  'address1' | 'address2' | 'city' | 'state'
> & {
  postalCode: string;
};

/** An address of any shape, or some of its fields. */
export type AnyAddress = Partial<FormAddress & VerifiedUSPSAddress>;

export const isFormShaped = <Address extends object>(
  address: Address,
): address is Address & FormAddress => 'addressLine1' in address;

/** Prefills a form from an address of any shape. */
export const convertToAddressFormSchema = (address: AnyAddress): AddressFormSchema => ({
  addressLine1: address.addressLine1 ?? address.address1 ?? '',
  addressLine2: address.addressLine2 ?? address.address2 ?? '',
  city: address.city ?? '',
  state: address.state ?? '',
  postalCode: address.postalCode ?? address.postal_code ?? '',
});

/** What an address entered by hand starts from. One that is looked up starts without a country. */
export const EMPTY_ADDRESS = {
  ...convertToAddressFormSchema({}),
  country: ONBOARDING_COUNTRY_CODE,
};

const FIELDS = Object.keys(convertToAddressFormSchema({}));

export const isAddressFormSchema = (value: unknown): value is AddressFormSchema =>
  typeof value === 'object' &&
  value !== null &&
  FIELDS.every((field) => typeof (value as Record<string, unknown>)[field] === 'string');

/** The back end's names in place of the form's. The country comes along when there is one. */
export const convertFormAddressToApplicationAddress = ({
  addressLine1,
  addressLine2,
  city,
  state,
  postalCode,
  country,
}: FormAddress): VerifiedUSPSAddress => ({
  address1: addressLine1,
  address2: addressLine2,
  city,
  state,
  postal_code: postalCode,
  country_code: country,
});

/** The form's names in place of the back end's. */
export const convertApplicationAddressToFormAddress = ({
  address1,
  address2,
  city,
  state,
  postal_code,
  country_code,
}: VerifiedUSPSAddress): FormAddress => ({
  addressLine1: address1,
  addressLine2: address2,
  city,
  state,
  postalCode: postal_code,
  country: country_code,
});

export const convertFormAddressToVerifiedUSPSAddress = convertFormAddressToApplicationAddress;
export const convertVerifiedUSPSAddressToFormAddress = convertApplicationAddressToFormAddress;

export const convertAddressFormSchemaToFormAddress = (address: AddressFormSchema): FormAddress => ({
  ...address,
});

export const convertFormAddressToMailACheckAddress = ({
  country,
  ...address
}: FormAddress): MailACheckAddress => address;

/** An address as commands take it. Forms are for addresses of the United States only. */
export function convertToAddress(
  address: FormAddress | Partial<VerifiedUSPSAddress>,
): ApplicationAddress {
  const { address1, address2, city, state, postal_code, country_code } = isFormShaped(address)
    ? convertFormAddressToApplicationAddress({ ...address, country: undefined })
    : address;
  return {
    address1: address1 ?? '',
    address2: address2 ?? '',
    city: city ?? '',
    state: state ?? '',
    postal_code: postal_code ?? '',
    country_code: country_code || ONBOARDING_COUNTRY_CODE,
  };
}

export const convertVerifiedUSPSAddressToApplicationAddress = (
  address: VerifiedUSPSAddress,
): ApplicationAddress => convertToAddress(address);

/** Nothing until every line but the second is entered. */
export function convertMailACheckAddressToAddressFormSchema(
  address: MailACheckAddress | undefined,
): AddressFormSchema | undefined {
  const { addressLine1, city, state, postalCode } = address ?? {};
  const isComplete = addressLine1 && city && state && postalCode;
  return address && isComplete ? convertToAddressFormSchema(address) : undefined;
}

export function convertMailACheckAddressToAddress(
  address: MailACheckAddress | undefined,
): ApplicationAddress | undefined {
  const complete = convertMailACheckAddressToAddressFormSchema(address);
  return complete && convertToAddress(complete);
}
