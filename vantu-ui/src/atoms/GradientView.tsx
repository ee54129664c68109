import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { cssGradient, type LinearGradient } from '../utils/cssGradient';

export type GradientViewProps = ComponentProps<typeof View> & LinearGradient;

/** A view filled with a gradient of colour values. Components use `GradientBox`, which knows the theme. */
export function GradientView(props: GradientViewProps) {
  const { colors, locations, start, end, useAngle, angle, style, ...rest } = props;
  const backgroundImage = cssGradient({ colors, locations, start, end, useAngle, angle });
  return <View {...rest} style={[style, { backgroundImage }]} />;
}
