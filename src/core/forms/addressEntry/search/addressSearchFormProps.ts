import type { ProductName } from 'vantu-ui/theme/productNames';
import type { FormAddress } from '@/core/forms/address/types';
import type { Logger } from '@/core/logger/baseLogger';

export interface AddressSearchFormProps {
  testID: string;
  label?: string;
  placeholder?: string;
  helperText?: string;
  /** What stands in the field; it follows this text when it changes. */
  initialFormState?: string;
  autoFocus?: boolean;
  editable?: boolean;
  product?: ProductName;
  dangerouslyHideTooltip?: boolean;
  /** Takes the helper text's place. */
  errorText?: string;
  /** Offers a way on for an address that isn't suggested. */
  allowsEnterAddressManually?: boolean;
  onChangeText?: (text: string) => void;
  onClear?: () => void;
  onBlur?: () => void;
  /** Given the address of the picked suggestion, or else one that has the typed line only. */
  onContinue: (address: FormAddress) => void;
  /** For a form that has the other fields in it and needs no address to go on with. */
  onEnterManually?: () => void;
  logger?: Logger;
}
