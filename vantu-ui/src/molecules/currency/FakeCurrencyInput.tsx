import { createRestyleComponent, createVariant } from '@shopify/restyle';
import { type ComponentType, useState } from 'react';
import {
  type ColorValue,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { Theme } from '../../theme/vantuThemeConfig';
import { CurrencyInput, type CurrencyInputProps } from './CurrencyInput';
import TextWithCursor from './TextWithCursor';

export interface FakeCurrencyInputProps extends Omit<CurrencyInputProps, 'style'> {
  /** Of the amount shown. */
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  caretColor?: ColorValue;
  caretStyle?: StyleProp<TextStyle>;
  inputImportantForAccessibility?: CurrencyInputProps['importantForAccessibility'];
}

const isInBrowser = Platform.OS === 'web';

/** Draws the amount itself, over an unseen field that takes the keys. */
function FakeCurrencyInput(props: FakeCurrencyInputProps) {
  const {
    value,
    style,
    onChangeText,
    containerStyle,
    caretHidden,
    caretColor,
    caretStyle,
    selectionColor,
    onFocus,
    onBlur,
    inputImportantForAccessibility,
    placeholder = '',
    placeholderTextColor,
    ...rest
  } = props;
  const [isFocused, setFocused] = useState(false);
  const [text, setText] = useState('');
  const cursorColor = caretColor ?? selectionColor;
  return (
    <View style={[styles.container, containerStyle]}>
      <TextWithCursor
        cursorVisible={isFocused && !caretHidden}
        cursorProps={{ style: [cursorColor ? { color: cursorColor } : undefined, caretStyle] }}
        style={[style, !text && placeholderTextColor ? { color: placeholderTextColor } : undefined]}
        aria-hidden
      >
        {text || placeholder}
      </TextWithCursor>
      <CurrencyInput
        {...rest}
        value={value}
        onChangeText={(next) => {
          setText(next);
          onChangeText?.(next);
        }}
        onFocus={(event) => {
          setFocused(true);
          leaveCursorAtEnd(event.target);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        {...(isInBrowser && END_AFTER_PRESS)}
        selectionColor="transparent"
        caretHidden
        pointerEvents="box-only"
        importantForAccessibility={inputImportantForAccessibility}
        style={styles.input}
      />
    </View>
  );
}

/** The Tab key selects a field's whole text, which nobody sees here and the next digit would replace. */
function leaveCursorAtEnd(target: unknown) {
  const { value, setSelectionRange } = target as Partial<HTMLInputElement>;
  setSelectionRange?.call(target, value?.length ?? 0, value?.length ?? 0);
}

/** A press sets the cursor between digits that nobody sees there. */
const END_AFTER_PRESS = { onClick: ({ target }: { target: unknown }) => leaveCursorAtEnd(target) };

export type CurrencyVariant = Exclude<keyof Theme['currencyInputVariants'], 'defaults'>;

/** Takes the look of its amount from the theme. */
export const FakeCurrencyInputRestyle = createRestyleComponent(
  [createVariant({ themeKey: 'currencyInputVariants' })] as never,
  FakeCurrencyInput,
) as unknown as ComponentType<FakeCurrencyInputProps & { variant?: CurrencyVariant }>;

const styles = StyleSheet.create({
  container: { position: 'relative' },
  input: {
    position: 'absolute',
    top: 0,
    left: -20,
    right: 0,
    bottom: 0,
    color: 'transparent',
    // iPhones enlarge the whole page around a field whose type is smaller than 16.
    fontSize: isInBrowser ? 16 : 1,
    // Browsers show what is selected in colors of their own. Where nothing at all shows, iPhones offer no "Paste".
    opacity: isInBrowser ? 0.02 : 1,
  },
});
