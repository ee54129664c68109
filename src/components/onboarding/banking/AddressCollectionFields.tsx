import { useController, useFormContext, useFormState } from 'react-hook-form';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import type { AddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { AddressCollectionCells } from './AddressCollectionCells';

export type AddressesForm = {
  homeAddress?: FormAddress;
  sendCardToDifferentAddress: boolean;
  mailingAddress?: FormAddress;
};

/** With all that the form requires. */
export type Addresses = AddressesForm & { homeAddress: FormAddress };

interface Props {
  /** A flow that checks no addresses gives none. */
  homeAddressValidation?: AddressValidation;
  mailingAddressValidation?: AddressValidation;
  product?: ProductName;
  testID: string;
}

const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** The addresses of the form around it. */
export function AddressCollectionFields({ product = 'Cash', testID, ...validations }: Props) {
  const { control, getValues, setValue } = useFormContext<AddressesForm>();
  // The form's own record never changes, so nothing would be drawn anew by what it says of its state.
  const { isSubmitting } = useFormState({ control });
  const { field: homeAddress } = useController({ control, name: 'homeAddress' });
  const { field: mailingAddress } = useController({ control, name: 'mailingAddress' });
  return (
    <AddressCollectionCells
      {...validations}
      homeAddressRef={homeAddress.ref}
      mailingAddressRef={mailingAddress.ref}
      initialHomeAddressValue={getValues('homeAddress')}
      initialMailingAddressValue={getValues('mailingAddress')}
      initiallySentElsewhere={getValues('sendCardToDifferentAddress')}
      onConfirmHomeAddress={(address) => setValue('homeAddress', address, TOUCHED)}
      onMailingAddressToggle={(isOn) => setValue('sendCardToDifferentAddress', isOn, TOUCHED)}
      onConfirmMailingAddress={(address) => setValue('mailingAddress', address, TOUCHED)}
      disabled={isSubmitting}
      product={product}
      testID={`${testID}-address-collection-cells`}
    />
  );
}

/** A mailing address that was given counts only while the card goes there. */
export const withoutUnusedAddress = <Form extends AddressesForm>(form: Form): Form => ({
  ...form,
  mailingAddress: form.sendCardToDifferentAddress ? form.mailingAddress : undefined,
});
