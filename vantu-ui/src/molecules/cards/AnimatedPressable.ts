import { Animated } from 'react-native';
import { PressableContainer } from '../../atoms/PressableContainer';

/** The pressable box of the kit, with a style that can move. */
export const AnimatedPressable = Animated.createAnimatedComponent(PressableContainer);
