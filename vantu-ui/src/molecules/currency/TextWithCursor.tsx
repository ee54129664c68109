import { useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';
import { useBlink } from '../../motion/useBlink';
import { COLORS } from '../../theme/colors';
import { HALF_SEC_IN_MS } from '../../utils/timing';

interface TextWithCursorProps extends Omit<TextProps, 'style'> {
  children: string;
  cursorVisible?: boolean;
  style?: StyleProp<TextStyle>;
  cursorProps?: TextProps;
}

const FONT_SIZE = 18;

/** A text with a cursor that blinks, and stays lit while the text changes. */
export default function TextWithCursor(props: TextWithCursorProps) {
  const { children, cursorVisible, style, cursorProps, ...rest } = props;
  const isOn = useBlink(HALF_SEC_IN_MS);
  const isTyping = useTypingHold(children);
  const isLit = cursorVisible && (isOn || isTyping);
  const textStyle = StyleSheet.flatten([styles.text, style]);
  return (
    <View style={styles.row}>
      <Text allowFontScaling={false} {...rest} style={textStyle}>
        {children}
      </Text>
      <Text
        accessibilityLabel=""
        aria-hidden
        allowFontScaling={false}
        {...cursorProps}
        style={[
          { fontSize: cursorSize(textStyle?.fontSize ?? FONT_SIZE) },
          styles.cursor,
          cursorProps?.style,
          !isLit && styles.dark,
        ]}
      >
        |
      </Text>
    </View>
  );
}

const LARGE_FONT_SIZE = 26;

/** The glyph is lower than the digits beside it, more so in small type. */
const cursorSize = (fontSize: number) => fontSize * (fontSize < LARGE_FONT_SIZE ? 1.42 : 1.25);

/** True until the text has stood still for half a second. */
function useTypingHold(text: string): boolean {
  const [settledText, setSettledText] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettledText(text), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return settledText !== text;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: FONT_SIZE, textAlignVertical: 'center' },
  cursor: { color: COLORS.colors.accentA, marginTop: -8, marginLeft: -3 },
  dark: { color: 'transparent' },
});
