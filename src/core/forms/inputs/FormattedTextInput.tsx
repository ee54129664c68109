import { useEffect, useEffectEvent } from 'react';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useKeptCaret } from './useKeptCaret';

interface FormattedTextInputProps extends TextInputProps {
  /** Takes the text that stood in the field, too. */
  format: (text: string, before: string) => string;
}

/** Shapes what is typed, filled in or given; its owner only ever holds the shaped text. */
export function FormattedTextInput(props: FormattedTextInputProps) {
  const { value = '', onChangeText, format, ...rest } = props;
  const formatted = format(value, value);
  // A busy phone hands over several keys before the field is drawn again; each builds on the one before.
  const latest = useLatestRef(formatted);
  const caret = useKeptCaret();
  useSettledValue({ value, formatted, onChangeText });
  return (
    <TextInput
      {...rest}
      {...caret}
      value={formatted}
      onChangeText={(text) => {
        latest.current = format(text, latest.current);
        onChangeText?.(latest.current);
      }}
    />
  );
}

interface SettledValue {
  value: string;
  /** The value in the shape that the input gives it. */
  formatted: string;
  onChangeText?: (text: string) => void;
}

/** Gives the owner the shaped form of a value that came in any other, such as a prefilled one. */
export function useSettledValue({ value, formatted, onChangeText }: SettledValue) {
  const report = useEffectEvent((text: string) => onChangeText?.(text));
  useEffect(() => {
    if (formatted !== value) report(formatted);
  }, [formatted, value]);
}
