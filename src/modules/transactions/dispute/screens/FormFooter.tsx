/*
 * Shows the button at the foot of a form screen, or nothing at all while isVisible is false.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Button } from 'vantu-ui/molecules/button/Button';

interface FormFooterProps {
  analytics: AnalyticsPair;
  disabled?: boolean;
  isLoading?: boolean;
  isVisible: boolean;
  onPress: () => void;
  testId: string;
  title: string;
}

/**
 * What isn't named here, such as disabled, onPress and analytics, goes to the Button as it is.
 */
export function FormFooter({ isVisible, isLoading, testId, title, ...button }: FormFooterProps) {
  if (!isVisible) return null;
  return (
    <AnimatedBox>
      <Button {...button} loading={isLoading} testID={testId}>
        {title}
      </Button>
    </AnimatedBox>
  );
}
