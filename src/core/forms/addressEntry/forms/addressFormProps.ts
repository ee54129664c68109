import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { AnyAddress } from '@/core/forms/address/types';
import type { AddressFieldsProps } from '../fields/addressFieldProps';

/** What hosts settle for every address form. */
export interface AddressFormProps
  extends Pick<
    AddressFieldsProps,
    'altErrorMessages' | 'fiveDigitPostalCodeOnly' | 'isLoading' | 'verifiedAddressError'
  > {
  initialFormState?: AnyAddress;
  /** Lets the address go on as it was given. */
  allowInitialValue?: boolean;
  allowPOBoxes?: boolean;
  buttonText?: string;
  buttonColor?: ButtonColor;
  product?: ProductName;
  testID?: string;
}
