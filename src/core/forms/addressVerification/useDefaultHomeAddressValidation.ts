import { type AddressValidationOptions, useAddressValidation } from './useAddressValidation';

/** Checks where the customer lives; every check counts unless the flow leaves it out. */
export const useDefaultHomeAddressValidation = (options: AddressValidationOptions) =>
  useAddressValidation(options, { name: 'home', modalDefaults: () => ({}) });
