/*
 * Shows a row of bars for a flow, announced as a single progress bar. Each `StepView` runs its own
 * glide toward the same current index. As the gliding value nears a bar's index that bar grows
 * wider and more opaque, and it falls back once the value has passed.
 */
import { Animated } from 'react-native';
import { Box } from '../atoms/Box';
import { useGlide } from '../motion/useGlide';
import { getKitString } from '../text/getKitString';
import { useProductColor } from '../theme/getProductColor';
import type { ProductName } from '../theme/productNames';
import { OWN_COLORS } from '../theme/styles';
import { useDesignTheme } from '../theme/useDesignTheme';

interface NavigationPageIndicatorProps {
  totalSteps: number;
  /** Counted from 0. */
  currentStep: number;
  product?: ProductName;
  testID?: string;
}

const FEWEST_STEPS = 3;

/** How far along a flow is: one bar for each step, the current one long. */
export function NavigationPageIndicator(props: NavigationPageIndicatorProps) {
  const { totalSteps, currentStep, product = 'Brand', testID } = props;
  const { spacing } = useDesignTheme();
  // Comes after the theme hook, so the order of hooks holds when `totalSteps` crosses the limit.
  if (totalSteps < FEWEST_STEPS) return null;
  const steps = Array.from({ length: totalSteps }, (_, stepIndex) => stepIndex);
  // `currentStep` counts from 0 and the announced value from 1, so index 2 of three steps is given
  // as 3 out of 3.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="tiny"
      height={spacing.m}
      style={OWN_COLORS}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={getKitString('progress')}
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep + 1}
      testID={testID}
    >
      {steps.map((stepIndex) => (
        <StepView
          key={stepIndex}
          stepIndex={stepIndex}
          currentStepIndex={currentStep}
          product={product}
        />
      ))}
    </Box>
  );
}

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
/**
 * `from: 0` makes a new indicator slide from the first bar to the current one.
 */
const MOVE = { durationMs: 300, from: 0, drivesSize: true };

/** One step's bar: it grows as the progress comes near it and shrinks as it moves on. */
function StepView({ currentStepIndex, stepIndex, product }: StepViewProps) {
  const { value: backgroundColor } = useProductColor({ product, variant: 'Primary' });
  const progress = useGlide(currentStepIndex, MOVE);
  // Turns the distance between the gliding value and this bar's index into a size. For index 1, a
  // value of 0.5 lies halfway, which gives a width of 32 and an opacity of 0.65. Clamping holds
  // bars more than one step away at their normal look.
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
