import { Text } from '../../atoms/Text';
import { useBlink } from '../../motion/useBlink';
import type { ColorKey } from '../../theme/colors';

/** Keeps its place while it is dark. */
export const BlinkingCursor = ({ color }: { color: ColorKey }) => (
  <Text
    variant="title-l-bold"
    color={useBlink() ? color : 'translucent'}
    textAlign="center"
    marginTop="none"
    aria-hidden
  >
    |
  </Text>
);
