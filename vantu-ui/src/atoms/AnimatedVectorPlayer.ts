import Animated from 'react-native-reanimated';
import { VectorPlayer } from './VectorPlayer';

export const AnimatedVectorPlayer = Animated.createAnimatedComponent(VectorPlayer);
