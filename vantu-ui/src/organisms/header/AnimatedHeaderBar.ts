import Animated from 'react-native-reanimated';
import { createThemedBox } from '../../atoms/createThemedBox';

export const AnimatedHeaderBar = createThemedBox(Animated.View);
