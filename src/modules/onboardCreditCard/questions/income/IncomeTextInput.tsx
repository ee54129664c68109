import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import {
  readTypedAmount,
  showTypedAmount,
  takeTypedAmount,
  typeValue,
} from 'vantu-ui/molecules/currency/typedAmount';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { FormattedTextInput } from '@/core/forms/inputs/FormattedTextInput';

const WHOLE_DOLLARS = {
  prefix: '$',
  suffix: '',
  delimiter: ',',
  separator: '.',
  precision: 0,
  maxLength: '99,999,999'.length,
};

interface Props extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  /** Absent while nothing is entered, which is not the same as none. */
  value?: number;
  onChangeValue: (value: number | undefined) => void;
  ref?: Ref<TextInputInstance>;
}

/** A yearly amount in whole dollars. */
export const IncomeTextInput = ({ value, onChangeValue, ...input }: Props) => (
  <FormattedTextInput
    {...input}
    value={value === undefined ? '' : showTypedAmount(String(value), WHOLE_DOLLARS)}
    format={(text) =>
      showTypedAmount(
        takeTypedAmount(text, typeValue(value ?? 0, WHOLE_DOLLARS), WHOLE_DOLLARS),
        WHOLE_DOLLARS,
      )
    }
    onChangeText={(text) =>
      onChangeValue(text ? readTypedAmount(text, WHOLE_DOLLARS.separator) : undefined)
    }
    keyboardType="number-pad"
    autoCorrect={false}
  />
);
