import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { CARD_FORMATS } from './cardFormats';
import type { CardFieldName, CardFieldState, CardVaultBackEnd } from './cardVaultTypes';
import { addStandInField } from './standInFields';
import { writeText } from './writeText';

export type StandInCardState = CardFieldState & { isEmpty: boolean; isFocused: boolean };

interface StandInCardInputProps
  extends Pick<
    TextInputProps,
    'accessibilityLabel' | 'placeholder' | 'placeholderTextColor' | 'style' | 'testID'
  > {
  backEnd: CardVaultBackEnd;
  name: CardFieldName;
  /** Filled in for the customer, for instance from a scanned card. */
  text?: string;
  onStateChange: (state: StandInCardState) => void;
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
