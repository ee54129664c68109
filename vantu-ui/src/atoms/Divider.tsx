import type { ColorKey } from '../theme/colors';
import { Box, type BoxProps } from './Box';

interface DividerProps extends BoxProps {
  color?: ColorKey;
  horizontal?: boolean;
  /** Without it the rule is as long as its room. */
  length?: number;
}

export function Divider(props: DividerProps) {
  const { color = 'borderSecondary', horizontal = true, length, ...rest } = props;
  const size = horizontal
    ? { height: 1, width: length || '100%' }
    : { width: 1, height: length || '100%' };
  return <Box {...size} backgroundColor={color} {...rest} />;
}
