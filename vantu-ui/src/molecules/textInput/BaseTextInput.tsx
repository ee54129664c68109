import { PickerField } from './PickerField';
import { TypedField } from './TypedField';
import type { TextInputProps } from './textInputProps';

/** A framed field with a label, its value, a line under it and what its right end offers. */
export const BaseTextInput = (props: TextInputProps) =>
  props.onPress ? <PickerField {...props} /> : <TypedField {...props} />;
