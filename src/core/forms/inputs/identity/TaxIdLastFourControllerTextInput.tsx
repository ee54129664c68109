import type { FieldValues } from 'react-hook-form';
import { TaxIdLastFourInput } from './TaxIdLastFourInput';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

export function TaxIdLastFourControllerTextInput<Form extends FieldValues>(
  props: BoundInputProps<Form>,
) {
  const { input, rest } = useBoundInput(props);
  return <TaxIdLastFourInput {...input} {...rest} />;
}
