import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { formatWithMask, type Mask } from '@/core/forms/patterns/formatWithMask';
import { DATE_MM_DD_YYYY_MASK } from '@/core/forms/patterns/masks';
import { formatApplicationDateForDisplay } from './birthDateForms';
import { FormattedTextInput } from './FormattedTextInput';

export interface DateOfBirthInputProps extends TextInputProps {
  mask?: Mask;
}

/** What browsers fill in. */
const ISO_DATE = /^\d{4}-\d{2}-\d{2}$/;

const withMonthFirst = (date: string) =>
  ISO_DATE.test(date) ? formatApplicationDateForDisplay(date) : date;

export const DateOfBirthInput = ({
  mask = DATE_MM_DD_YYYY_MASK,
  ...props
}: DateOfBirthInputProps) => (
  <FormattedTextInput
    {...props}
    format={(text) => formatWithMask(withMonthFirst(text), mask).formatted}
    keyboardType="number-pad"
    autoComplete="birthdate-full"
    textContentType="birthdate"
    autoCapitalize="none"
    autoCorrect={false}
  />
);
