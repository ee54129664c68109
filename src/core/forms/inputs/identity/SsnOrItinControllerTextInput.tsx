import type { FieldValues } from 'react-hook-form';
import { SsnOrItinInput, type SsnOrItinInputProps } from './SsnOrItinInput';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

type Props<Form extends FieldValues> = BoundInputProps<Form> &
  Pick<SsnOrItinInputProps, 'maskFirstFiveDigits'> & {
    /** A deletion empties the field, as nobody can see which digit is gone. */
    shouldClearOnBackspace?: boolean;
  };

const SHOWN_LENGTH = 11;

export function SsnOrItinControllerTextInput<Form extends FieldValues>(props: Props<Form>) {
  const { shouldClearOnBackspace, onChangeText, ...bound } = props;
  const { input, rest } = useBoundInput(bound);
  const change = (text: string) => {
    const isDeletion = text.length < input.value.length;
    const next = shouldClearOnBackspace && isDeletion ? '' : text;
    input.onChangeText(next);
    onChangeText?.(next);
  };
  return <SsnOrItinInput {...input} onChangeText={change} maxLength={SHOWN_LENGTH} {...rest} />;
}
