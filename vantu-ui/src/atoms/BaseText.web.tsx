import type { KeyboardEvent } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

interface WebTextProps {
  tabIndex: 0;
  onKeyDown: (event: KeyboardEvent) => void;
}

/** Text that can be pressed takes the keyboard focus and the Enter key, as a link of a page does. */
export function BaseText(props: TextProps) {
  const { onPress } = props;
  const style = [
    props.accessibilityRole === 'header' && BALANCED,
    isHeadingTypeface(props.style) && SPACED,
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

/** A heading leaves no word alone on its last line. */
const BALANCED = { textWrap: 'balance' } as TextStyle;

/** Browsers draw the heading typeface's spaces so narrow that its words run together. */
const SPACED = { wordSpacing: '0.08em' } as TextStyle;

const isHeadingTypeface = (style: TextProps['style']) =>
  StyleSheet.flatten(style)?.fontFamily?.startsWith('Corvel');
