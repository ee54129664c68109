/*
 * Provides the two masked number inputs of the activation form. digitsIn turns a mask into their
 * shared props, which are spread after the caller's, so a caller can't override them.
 */
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { FormattedTextInput } from '@/core/forms/inputs/FormattedTextInput';
import {
  DATE_MM_YY_MASK,
  formatDate,
  formatWithMask,
  type Mask,
  PIN_MASK,
} from '@/core/forms/inputs/masks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * The const assertion keeps 'number-pad', 'off' and 'none' as literal types, which would otherwise
 * widen to string.
 */
const digitsIn = (mask: Mask) =>
  ({
    format: (text: string) => formatWithMask(text, mask).formatted,
    maxLength: mask.length,
    keyboardType: 'number-pad',
    // The keyboard would offer what it knows of other cards.
    autoComplete: 'off',
    autoCorrect: false,
    textContentType: 'none',
  }) as const;

export const CardLastFourInput = (props: TextInputProps) => (
  <FormattedTextInput
    {...props}
    {...digitsIn(PIN_MASK)}
    labelAccessibilityLabel={templateTs1('activateCardLastFourDigitsAccessibilityLabel')}
  />
);

/**
 * The order matters: this format comes after the spread and so replaces the one from digitsIn.
 * autoFocus is off even if the caller asks for it.
 */
export const CardExpirationDateInput = (props: TextInputProps) => (
  <FormattedTextInput
    {...props}
    {...digitsIn(DATE_MM_YY_MASK)}
    format={(text, before) => formatDate(text, before, DATE_MM_YY_MASK)}
    autoFocus={false}
    labelAccessibilityLabel={templateTs1('activateCardExpirationDateAccessibilityLabel')}
  />
);
