/*
 * Fills the first-line slot of AddressFields with the address search and binds both to the same
 * form, so that what the search writes appears in the fields below.
 */
import { AddressFields } from '../fields/AddressFields';
import type { AddressFieldsProps } from '../fields/addressFieldProps';
import { AddressSearchInput } from './AddressSearchInput';

interface AddressFormBaseProps extends AddressFieldsProps {
  allowsEnterAddressManually?: boolean;
  autoFocus?: boolean;
  testID: string;
}

/** The five fields of an address, of which the first finds the others. */
export function AddressFormBase(props: AddressFormBaseProps) {
  // These two concern the search alone and are kept out of what AddressFields receives.
  const { allowsEnterAddressManually, autoFocus, ...fields } = props;
  const { form, altErrorMessages, isLoading, product, testID } = fields;
  return (
    <AddressFields
      {...fields}
      line1={
        <AddressSearchInput
          form={form}
          altErrorMessages={altErrorMessages}
          isLoading={isLoading}
          product={product}
          allowsEnterAddressManually={allowsEnterAddressManually}
          autoFocus={autoFocus}
          testID={`${testID}-line1`}
        />
      }
    />
  );
}
