/*
 * Submits an address form through `handleSubmit`, which validates first and passes on the values
 * if they hold.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { AddressFormSchema } from '@/core/forms/address/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AddressFormMethods } from '../useAddressForm';
import type { AddressFormProps } from './addressFormProps';

interface AddressSubmitButtonProps
  extends Pick<
    AddressFormProps,
    'allowInitialValue' | 'buttonColor' | 'buttonText' | 'isLoading' | 'product' | 'testID'
  > {
  form: AddressFormMethods;
  /**
   * If this returns a promise, `handleSubmit` waits for it, so the button shows as loading until
   * it settles.
   */
  onSubmit: (address: AddressFormSchema) => unknown;
}

/** The way on from an address form, open once the address is whole. */
export function AddressSubmitButton(props: AddressSubmitButtonProps) {
  const { form, onSubmit, allowInitialValue, isLoading, product = 'Brand' } = props;
  // Reading these during render is what subscribes to them. A valid address that nobody has
  // changed isn't dirty, so it can be submitted just when `allowInitialValue` is set.
  const { isValid, isDirty, isSubmitting } = form.formState;
  return (
    <Button
      color={props.buttonColor ?? getProductButtonColor(product)}
      disabled={!isValid || !(isDirty || allowInitialValue)}
      loading={isLoading || isSubmitting}
      analytics={['AddressFormSubmitButton']}
      onPress={() => void form.handleSubmit((address) => onSubmit(address))()}
      testID={`${props.testID}-submit-button`}
    >
      {props.buttonText ?? templateTs1('done')}
    </Button>
  );
}
