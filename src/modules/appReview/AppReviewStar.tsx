import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { ColorKey } from 'vantu-ui/theme/colors';

interface AppReviewStarProps {
  selected: boolean;
  onSelect: () => void;
  analytics?: AnalyticsPair;
  color?: ColorKey;
  accessibilityLabel: string;
  /** Whether it is the last of the selected ones, which is the rating. */
  'aria-checked': boolean;
  testID?: string;
}

export const AppReviewStar = (props: AppReviewStarProps) => (
  <PressableContainer
    accessibilityRole="radio"
    accessibilityLabel={props.accessibilityLabel}
    aria-checked={props['aria-checked']}
    hitSlop={4}
    onPress={props.onSelect}
    analytics={props.analytics}
    testID={props.testID}
  >
    <VANTUIcon
      name={props.selected ? 'AppReviewStarFilled' : 'AppReviewStar'}
      size="sxl"
      color={props.color ?? 'accentA'}
      testID="star-icon-filled"
    />
  </PressableContainer>
);
