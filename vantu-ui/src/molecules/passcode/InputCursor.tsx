import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import type { SpacingKey } from '../../theme/spacing';

interface InputCursorProps {
  isVisible: boolean;
  cursorColor?: ColorKey;
  marginTop?: SpacingKey;
}

/** Keeps its place while it is dark. */
export const InputCursor = (props: InputCursorProps) => (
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
