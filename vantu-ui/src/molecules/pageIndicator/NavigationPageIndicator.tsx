import { Box } from '../../atoms/Box';
import { getKitString } from '../../strings/getKitString';
import type { ProductName } from '../../theme/productNames';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { StepView } from './StepView';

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
  if (totalSteps < FEWEST_STEPS) return null;
  const steps = Array.from({ length: totalSteps }, (_, stepIndex) => stepIndex);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="tiny"
      height={spacing.m}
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
