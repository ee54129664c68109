import { Text } from '../../atoms/Text';
import { useBlink } from '../../motion/useBlink';
import type { ColorKey } from '../../theme/colors';
import type { SpacingKey } from '../../theme/spacing';

export const BlinkingCursor = ({ color }: { color: ColorKey }) => (
  <InputCursor isVisible={useBlink()} cursorColor={color} marginTop="none" />
);

interface InputCursorProps {
  isVisible: boolean;
  cursorColor?: ColorKey;
  marginTop?: SpacingKey;
}

/** Keeps its place while it is dark. */
const InputCursor = (props: InputCursorProps) => (
  <Text
    variant="title-l-bold"
    color={props.isVisible ? (props.cursorColor ?? 'azure') : 'translucent'}
    textAlign="center"
    marginTop={props.marginTop ?? 'xl'}
    aria-hidden
  >
    |
  </Text>
);
