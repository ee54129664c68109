import type { FieldValues } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSettledValue } from './FormattedTextInput';
import { formatWithMask, OBFUSCATED_SSN_OR_ITIN_MASK } from './masks';
import { type BoundInputProps, useBoundInput } from './useBoundInput';
import { useKeptCaret } from './useKeptCaret';
import './strings';

const SHOWN_LENGTH = 11;
const HELD_LENGTH = 9;
const LAST_FOUR_LENGTH = 4;

interface SsnOrItinInputProps extends TextInputProps {
  /** Shows dots in their place. */
  maskFirstFiveDigits?: boolean;
}

type Props<Form extends FieldValues> = BoundInputProps<Form> &
  Pick<SsnOrItinInputProps, 'maskFirstFiveDigits'> & {
    /** A deletion empties the field, as nobody can see which digit is gone. */
    shouldClearOnBackspace?: boolean;
  };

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

interface Edit {
  /** What the field showed, and what its text became. */
  shown: string;
  edited: string;
  /** What the shown text stands for, sign by sign. */
  value: string;
}

/** Makes the change of a text that hides some of its digits in the text behind it. */
function applyEdit({ shown, edited, value }: Edit): string {
  let start = 0;
  while (start < edited.length && shown[start] === edited[start]) start += 1;
  const longestEnd = Math.min(shown.length, edited.length) - start;
  let end = 0;
  while (end < longestEnd && shown.at(-1 - end) === edited.at(-1 - end)) end += 1;
  return (
    value.slice(0, start) +
    edited.slice(start, edited.length - end) +
    value.slice(value.length - end)
  );
}

/** NNN-NN-NNNN as the back end takes it: nine digits. */
export const formatDisplaySsnOrItinForApplication = (taxId: string): string =>
  taxId.length === SHOWN_LENGTH ? taxId.replaceAll('-', '').trim() : '';

export const formatApplicationSsnOrItinForDisplay = (taxId: string): string =>
  taxId.length === HELD_LENGTH ? `${taxId.slice(0, 3)}-${taxId.slice(3, 5)}-${taxId.slice(5)}` : '';

/** Takes the whole tax id or its last four digits; only these show. */
export const formatLastFourSsnOrItinForDisplay = (taxId: string): string =>
  taxId.length === HELD_LENGTH || taxId.length === LAST_FOUR_LENGTH
    ? templateTs1('onboardingMaskSSN', { ssnOrItin: taxId.slice(-LAST_FOUR_LENGTH) })
    : '';
