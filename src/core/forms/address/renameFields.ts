import type {
  AddressFormSchema,
  FormAddress,
  MailACheckAddress,
  VerifiedUSPSAddress,
} from './types';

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
