import type { FieldValues } from 'react-hook-form';
import { DateOfBirthInput, type DateOfBirthInputProps } from './DateOfBirthInput';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

const DATE_LENGTH = 10;

type Props<Form extends FieldValues> = BoundInputProps<Form> & Pick<DateOfBirthInputProps, 'mask'>;

export function DateOfBirthControllerTextInput<Form extends FieldValues>(props: Props<Form>) {
  const { input, rest, fieldState } = useBoundInput(props);
  return (
    <DateOfBirthInput
      {...input}
      maxLength={DATE_LENGTH}
      isError={Boolean(fieldState.error)}
      tooltip={fieldState.error?.message ?? ''}
      {...rest}
    />
  );
}
