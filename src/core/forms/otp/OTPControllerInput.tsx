import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { OTPInput, type OTPInputProps } from './OTPInput';

interface OTPControllerInputProps<Form extends FieldValues>
  extends Omit<OTPInputProps, 'onBlur' | 'onChangeText' | 'value'> {
  name: FieldPath<Form>;
  control: Control<Form>;
  /** Each step starts with empty boxes. */
  step?: string;
  onChangeText?: (text: string) => void;
}

/** The digit boxes bound to a field of a form. */
export function OTPControllerInput<Form extends FieldValues>(props: OTPControllerInputProps<Form>) {
  const { name, control, step, onChangeText, ...rest } = props;
  const { field } = useController({ name, control });
  return (
    <OTPInput
      key={step}
      {...rest}
      value={field.value ?? ''}
      onBlur={field.onBlur}
      onChangeText={(text) => {
        onChangeText?.(text);
        field.onChange(text);
      }}
    />
  );
}
