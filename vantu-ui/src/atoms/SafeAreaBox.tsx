import type { Edge } from 'react-native-safe-area-context';
import { useSafeInsets } from '../hooks/useSafeInsets';
import { Box, type BoxProps } from './Box';

export interface SafeAreaBoxProps extends BoxProps {
  /** The edges kept clear of the device's insets. */
  edges?: readonly Edge[];
}

export function SafeAreaBox({ edges = [], style, ...rest }: SafeAreaBoxProps) {
  const insets = useSafeInsets();
  const padding = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  const paddings = {
    paddingTop: padding('top'),
    paddingBottom: padding('bottom'),
    paddingLeft: padding('left'),
    paddingRight: padding('right'),
  };
  return <Box {...rest} style={[paddings, style]} />;
}
