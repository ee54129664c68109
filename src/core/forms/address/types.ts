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
