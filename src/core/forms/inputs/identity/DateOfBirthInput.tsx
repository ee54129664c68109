import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { formatWithMask, type Mask } from '@/core/forms/patterns/formatWithMask';
import { DATE_MM_DD_YYYY_MASK } from '@/core/forms/patterns/masks';
import { FormattedTextInput } from './FormattedTextInput';

export interface DateOfBirthInputProps extends TextInputProps {
  mask?: Mask;
}

export const DateOfBirthInput = ({
  mask = DATE_MM_DD_YYYY_MASK,
  ...props
}: DateOfBirthInputProps) => (
  <FormattedTextInput
    {...props}
    format={(text) => formatWithMask(text, mask).formatted}
    keyboardType="number-pad"
    autoComplete="birthdate-full"
    textContentType="birthdate"
    autoCapitalize="none"
    autoCorrect={false}
  />
);
