import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { useKeptCaret } from './useKeptCaret';
import { useSettledValue } from './useSettledValue';

interface FormattedTextInputProps extends TextInputProps {
  format: (text: string) => string;
}

/** Shapes what is typed, filled in or given; its owner only ever holds the shaped text. */
export function FormattedTextInput(props: FormattedTextInputProps) {
  const { value = '', onChangeText, format, ...rest } = props;
  const formatted = format(value);
  const caret = useKeptCaret();
  useSettledValue({ value, formatted, onChangeText });
  return (
    <TextInput
      {...rest}
      {...caret}
      value={formatted}
      onChangeText={(text) => onChangeText?.(format(text))}
    />
  );
}
