import type { FieldValues } from 'react-hook-form';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { FormattedTextInput } from './FormattedTextInput';
import { DATE_MM_DD_YYYY_MASK, formatDate, type Mask } from './masks';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

const DATE_LENGTH = 10;

interface DateOfBirthInputProps extends TextInputProps {
  mask?: Mask;
}

type Props<Form extends FieldValues> = BoundInputProps<Form> & Pick<DateOfBirthInputProps, 'mask'>;

export function DateOfBirthControllerTextInput<Form extends FieldValues>(props: Props<Form>) {
  const { input, rest, fieldState } = useBoundInput(props);
  return (
    <DateOfBirthInput
      {...input}
      maxLength={DATE_LENGTH}
      isError={Boolean(fieldState.error)}
      {...rest}
      tooltip={fieldState.error?.message ?? rest.tooltip ?? ''}
    />
  );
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
    format={(text, before) => formatDate(withMonthFirst(text), before, mask)}
    keyboardType="number-pad"
    autoComplete="birthdate-full"
    textContentType="birthdate"
    autoCapitalize="none"
    autoCorrect={false}
  />
);

/** MM/DD/YYYY as the back end takes it: YYYY-MM-DD. */
export function formatDisplayDateForApplication(date: string, separator = '/'): string {
  if (date.length !== DATE_LENGTH) return '';
  const [month, day, year] = date.split(separator);
  return `${year}-${month}-${day}`;
}

export function formatApplicationDateForDisplay(date: string): string {
  if (date.length !== DATE_LENGTH) return '';
  const [year, month, day] = date.split('-');
  return `${month}/${day}/${year}`;
}
