import type { ButtonProps } from './Button';

/** Browsers draw each key before they tell of the next press. A button that can't be pressed now stays one. */
export const useDrawnPress = (onPress: ButtonProps['onPress'], _isReady: boolean) =>
  onPress ?? ignore;

const ignore = () => {};
