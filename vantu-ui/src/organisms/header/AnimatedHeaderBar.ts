import Animated from 'react-native-reanimated';
import { createThemedBox } from '../../atoms/Box';

export const AnimatedHeaderBar = createThemedBox(Animated.View);
