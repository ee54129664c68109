import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';
import type { CardFieldName, CardInputProps } from './cardVaultTypes';
import { addStandInField } from './standInVault';
import { writeText } from './writeText';

interface StandInCardInputProps extends CardInputProps {
  /** Filled in for the customer, for instance from a scanned card. */
  text?: string;
  ref?: Ref<{ focus: () => void }>;
}

const AUTOFILL = { CARD_NUMBER: 'cc-number', CARD_EXPIRY: 'cc-exp', CARD_CVC: 'cc-csc' } as const;

/** Plays a field of the vault's software: what is typed stays in here until the form is sent. */
export function StandInCardInput(props: StandInCardInputProps) {
  const { backEnd, name, text: given, onStateChange, ref, ...input } = props;
  const { format, isValid } = CARD_FORMATS[name];
  const field = useRef<TextInputInstance>(null);
  const text = useRef('');
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);
  const isFocused = useRef(false);
  const isFieldUnedited = useRef(true);

  const report = () =>
    onStateChange({
      isValid: isValid(text.current),
      isExpired: name === 'CARD_EXPIRY' && (monthsLeft(text.current) ?? 0) < 0,
      isFieldUnedited: isFieldUnedited.current,
      isEmpty: text.current === '',
      isFocused: isFocused.current,
    });
  const take = (typed: string) => {
    text.current = format(typed);
    writeText(field.current, text.current);
    report();
  };
  const moveFocus = (isInside: boolean) => {
    isFocused.current = isInside;
    // Nothing is wrong with a number that is still being typed.
    if (!isInside && text.current) isFieldUnedited.current = false;
    report();
  };

  useEffect(
    () => addStandInField({ backEnd, name, read: () => text.current.replace(/ /g, '') }),
    [backEnd, name],
  );
  const fillIn = useEffectEvent(take);
  useEffect(() => {
    if (given) fillIn(given);
  }, [given]);

  return (
    <TextInput
      {...input}
      ref={field}
      allowFontScaling={false}
      autoComplete={AUTOFILL[name]}
      inputMode="numeric"
      secureTextEntry={name === 'CARD_CVC'}
      onChangeText={take}
      onFocus={() => moveFocus(true)}
      onBlur={() => moveFocus(false)}
    />
  );
}

type CardFormat = {
  /** Shapes what is typed or filled in. */
  format: (text: string) => string;
  isValid: (text: string) => boolean;
};

export const CARD_FORMATS: Record<CardFieldName, CardFormat> = {
  CARD_NUMBER: {
    format: (text) =>
      digitsOf(text)
        .slice(0, 19)
        .replace(/\d{4}(?=\d)/g, '$& '),
    isValid: (text) => digitsOf(text).length >= 13 && hasCheckDigit(digitsOf(text)),
  },
  CARD_EXPIRY: { format: formatExpiry, isValid: (text) => (monthsLeft(text) ?? -1) >= 0 },
  CARD_CVC: {
    format: (text) => digitsOf(text).slice(0, 4),
    isValid: (text) => text.length >= 3,
  },
};

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Every second digit from the right counts double. */
function hasCheckDigit(digits: string): boolean {
  const sum = Array.from(digits, Number)
    .reverse()
    .map((digit, index) => (index % 2 ? digit * 2 : digit))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return sum % 10 === 0;
}

function formatExpiry(text: string): string {
  const digits = digitsOf(text).replace(/^([2-9])/, '0$1');
  // Browsers fill in the whole year.
  const year = digits.length === 6 ? digits.slice(4) : digits.slice(2, 4);
  return digits.length > 2 ? `${digits.slice(0, 2)}/${year}` : digits;
}

/** Nothing where the text is no month of a year. */
function monthsLeft(text: string): number | undefined {
  const [month = 0, year = 0] = text.split('/').map(Number);
  if (text.length !== 5 || month < 1 || month > 12) return undefined;
  const now = new Date();
  return (2000 + year - now.getFullYear()) * 12 + month - 1 - now.getMonth();
}
