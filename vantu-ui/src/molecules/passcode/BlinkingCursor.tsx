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
const InputCursor = ({ isVisible, cursorColor = 'azure', marginTop = 'xl' }: InputCursorProps) => (
  <Text
    variant="title-l-bold"
    color={isVisible ? cursorColor : 'translucent'}
    textAlign="center"
    marginTop={marginTop}
    aria-hidden
  >
    |
  </Text>
);
