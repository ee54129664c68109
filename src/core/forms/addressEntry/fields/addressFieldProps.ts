import type { ControllerFieldState, FieldError } from 'react-hook-form';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { AddressFormSchema } from '@/core/forms/address/types';
import type { AddressFormMethods } from '../useAddressForm';

export interface AddressFieldsProps {
  form: AddressFormMethods;
  /** Takes five digits instead of up to nine. */
  fiveDigitPostalCodeOnly?: boolean;
  /** The address's check found fault with its second line. */
  verifiedAddressError?: boolean;
  /** What to say in place of "required", and of a second line that the check found fault with. */
  altErrorMessages?: Partial<Record<keyof AddressFormSchema, string>>;
  /** Nothing can be changed while the address is on its way. */
  isLoading?: boolean;
  product?: ProductName;
  onToggleStates?: (isOpen: boolean) => void;
}

/** Whoever is still typing a field for the first time isn't told that it isn't whole yet. */
export const shownError = ({ error, isDirty, isTouched }: ControllerFieldState) =>
  isDirty && !isTouched ? undefined : error;

/** What stands under a field that isn't right. */
export const messageOf = (error: FieldError | undefined, other?: string, isForced = false) =>
  (isForced || error?.type === 'required' ? other : undefined) ?? error?.message;
