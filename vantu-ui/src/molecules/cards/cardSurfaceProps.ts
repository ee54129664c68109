/*
 * Narrows the pressable container's props: the background must be a theme colour key, the style a
 * plain view style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { PressableContainerProps } from '../../atoms/PressableContainer';
import type { ColorKey } from '../../theme/colors';

export type CardSurfaceProps = Omit<PressableContainerProps, 'style' | 'backgroundColor'> & {
  backgroundColor?: ColorKey;
  style?: StyleProp<ViewStyle>;
};
