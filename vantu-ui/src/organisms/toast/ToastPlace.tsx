import { useContext, useState } from 'react';
import { Animated } from 'react-native';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { useGlide } from '../../motion/useGlide';
import {
  IsNewestToastContext,
  joinTexts,
  MOVE_MS,
  type ToastPlaceProps,
  ToastStackContext,
} from './toastStack';

/** Moves a toast to its place in the stack. The screen reader goes to the newest. */
export function ToastPlace({ id, header, subheader, children }: ToastPlaceProps) {
  const { topOf, measure } = useContext(ToastStackContext);
  const isNewest = useContext(IsNewestToastContext);
  const ref = useAccessibilityFocus({ disabled: !isNewest });
  // Some readers say it again when it changes.
  const [text] = useState(() => takeOver(joinTexts(header, subheader)));
  const translateY = useGlide(topOf(id), { durationMs: MOVE_MS });
  return (
    <Animated.View
      ref={ref}
      accessible
      accessibilityLabel={text}
      aria-hidden={!isNewest}
      onLayout={({ nativeEvent }) => measure(id, nativeEvent.layout.height)}
      style={{ transform: [{ translateY }] }}
    >
      {children}
    </Animated.View>
  );
}

/** A reader's usual voice takes a little less. */
const MS_PER_SPOKEN_LETTER = 80;

/** What the reader is saying, and until when. */
let saying: { text: string; until: number }[] = [];

/** What a new toast says: by taking the focus it cuts off those before, such as that money was sent. */
function takeOver(text: string): string {
  let until = Date.now();
  const cutOff = saying.filter((other) => until < other.until).map((other) => other.text);
  const texts = [...new Set([...cutOff, text])];
  saying = texts.map((each) => {
    until += each.length * MS_PER_SPOKEN_LETTER;
    return { text: each, until };
  });
  return texts.reduce((before, each) => joinTexts(before, each));
}
