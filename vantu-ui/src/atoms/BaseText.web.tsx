import type { KeyboardEvent } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

interface WebTextProps {
  tabIndex: 0;
  onKeyDown: (event: KeyboardEvent) => void;
}

/** Text that can be pressed takes the keyboard focus and the Enter key, as a link of a page does. */
export function BaseText(props: TextProps) {
  const { onPress, numberOfLines } = props;
  const { fontFamily, textAlign } = StyleSheet.flatten(props.style) ?? {};
  // Where a link ends a sentence, balancing would often leave the full stop to the next line.
  const isPlainInMiddle = textAlign === 'center' && typeof props.children === 'string';
  const isHeading = props.accessibilityRole === 'header';
  const style = [
    // It would have a text that is to keep to one line break into several.
    numberOfLines !== 1 && (isHeading || isPlainInMiddle) && BALANCED,
    fontFamily?.startsWith('Corvel') && SPACED,
    props.style,
  ];
  if (!onPress) return <Text {...props} style={style} />;
  const keyboard: WebTextProps = {
    tabIndex: 0,
    onKeyDown: (event) => {
      if (event.key !== 'Enter') return;
      event.stopPropagation();
      event.preventDefault();
      onPress(event as never);
    },
  };
  return <Text {...props} {...keyboard} style={style} />;
}

/** Neither a heading nor a plain text in the middle of a page leaves a word alone on its last line. */
const BALANCED = { textWrap: 'balance' } as TextStyle;

/** Browsers draw the heading typeface's spaces so narrow that its words run together. */
const SPACED = { wordSpacing: '0.08em' } as TextStyle;
