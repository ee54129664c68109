import type { ButtonProps } from './Button';

/** Browsers draw each key before they tell of the next press. */
export const useDrawnPress = (onPress: ButtonProps['onPress']) => onPress;
