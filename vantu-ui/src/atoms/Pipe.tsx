import type { ColorKey } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { Box, type BoxProps } from './Box';

interface PipeProps extends BoxProps {
  accentColor?: ColorKey;
}

/** An upright bar that gives a row its accent. */
export function Pipe({ accentColor = 'accentAExtraDark', ...rest }: PipeProps) {
  const { borderRadius } = useDesignTheme().styles.roundRect;
  return <Box width={8} borderRadius={borderRadius} backgroundColor={accentColor} {...rest} />;
}
