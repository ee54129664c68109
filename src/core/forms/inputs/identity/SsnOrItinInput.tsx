import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { formatWithMask } from '@/core/forms/patterns/formatWithMask';
import { OBFUSCATED_SSN_OR_ITIN_MASK } from '@/core/forms/patterns/masks';
import { applyEdit } from './applyEdit';
import { useKeptCaret } from './useKeptCaret';
import { useSettledValue } from './useSettledValue';

export interface SsnOrItinInputProps extends TextInputProps {
  /** Shows dots in their place. */
  maskFirstFiveDigits?: boolean;
}

const format = (text: string) => formatWithMask(text, OBFUSCATED_SSN_OR_ITIN_MASK);

export function SsnOrItinInput(props: SsnOrItinInputProps) {
  const { value = '', onChangeText, maskFirstFiveDigits = false, ...rest } = props;
  const { formatted, obfuscated } = format(value);
  const shown = maskFirstFiveDigits ? obfuscated : formatted;
  const caret = useKeptCaret();
  useSettledValue({ value, formatted, onChangeText });
  return (
    <TextInput
      {...rest}
      {...caret}
      value={shown}
      onChangeText={(edited) =>
        onChangeText?.(format(applyEdit({ shown, edited, value: formatted })).formatted)
      }
      keyboardType="number-pad"
      autoCapitalize="none"
      autoCorrect={false}
    />
  );
}
