import { Animated } from 'react-native';
import { useProductColor } from '../../hooks/useProductColor';
import { useGlide } from '../../motion/useGlide';
import type { ProductName } from '../../theme/productNames';

interface StepViewProps {
  currentStepIndex: number;
  stepIndex: number;
  product: ProductName;
}

const NORMAL_BAR_WIDTH = 16;
const CURRENT_BAR_WIDTH = 48;
const NORMAL_BAR_OPACITY = 0.3;
const CURRENT_BAR_OPACITY = 1;
const BAR = { height: 6, borderRadius: 16 };
const MOVE = { durationMs: 300, from: 0, drivesSize: true };

/** One step's bar: it grows as the progress comes near it and shrinks as it moves on. */
export function StepView({ currentStepIndex, stepIndex, product }: StepViewProps) {
  const { value: backgroundColor } = useProductColor({ product, variant: 'Primary' });
  const progress = useGlide(currentStepIndex, MOVE);
  const near = (normal: number, current: number) =>
    progress.interpolate({
      inputRange: [stepIndex - 1, stepIndex, stepIndex + 1],
      outputRange: [normal, current, normal],
      extrapolate: 'clamp',
    });
  const width = near(NORMAL_BAR_WIDTH, CURRENT_BAR_WIDTH);
  const opacity = near(NORMAL_BAR_OPACITY, CURRENT_BAR_OPACITY);
  return <Animated.View style={[BAR, { backgroundColor, width, opacity }]} />;
}
