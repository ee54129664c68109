import { type Ref, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import {
  type AmountFormat,
  readTypedAmount,
  showTypedAmount,
  takeTypedAmount,
} from 'vantu-ui/molecules/currency/typedAmount';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { FormattedTextInput } from '@/core/forms/inputs/FormattedTextInput';

const INCOME: AmountFormat = {
  prefix: '$',
  suffix: '',
  delimiter: ',',
  separator: '.',
  precision: 2,
  wholePlaces: 8,
};

interface Props extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  /** Absent while nothing is entered, which is not the same as none. */
  value?: number;
  onChangeValue: (value: number | undefined) => void;
  ref?: Ref<TextInputInstance>;
}

const readIncome = (typed: string) =>
  typed ? readTypedAmount(typed, { ...INCOME, precision: 0 }) : undefined;

/** A yearly amount in whole dollars. Cents may be typed, and don't count. */
export function IncomeTextInput({ value, onChangeValue, ...input }: Props) {
  const [typed, setTyped] = useState('');
  const held = readIncome(typed) === value ? typed : String(value ?? '');
  const shown = showTypedAmount(held, INCOME);
  const change = (text: string) => {
    // The field writes commas of its own. They mustn't be taken for typed ones.
    const isLonger = text.startsWith(shown);
    const next = isLonger ? held + text.slice(shown.length) : text.replaceAll(',', '');
    const taken = takeTypedAmount(next, held, INCOME);
    setTyped(taken);
    onChangeValue(readIncome(taken));
  };
  return (
    <FormattedTextInput
      {...input}
      value={shown}
      format={(text) => text}
      onChangeText={change}
      keyboardType="number-pad"
      autoCorrect={false}
    />
  );
}
