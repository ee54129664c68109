import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const STARS = [1, 2, 3, 4, 5];

type AppReviewStarsProps = { rating: number; onRate: (stars: number) => void };

export const AppReviewStars = ({ rating, onRate }: AppReviewStarsProps) => (
  <Box
    role="radiogroup"
    aria-label={templateTs1('appReviewStarsLabel')}
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="center"
    gap="s"
    marginTop="m"
  >
    {STARS.map((stars) => (
      <AppReviewStar
        key={stars}
        selected={stars <= rating}
        aria-checked={stars === rating}
        accessibilityLabel={templateTs1('appReviewStarLabel', { stars, total: STARS.length })}
        onSelect={() => onRate(stars)}
        analytics={['AppReviewStar', { stars }]}
        testID={`app-review-star-${stars}`}
      />
    ))}
  </Box>
);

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

const AppReviewStar = (props: AppReviewStarProps) => (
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
