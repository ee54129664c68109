import { Box } from 'vantu-ui/atoms/Box';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AppReviewStar } from './AppReviewStar';
import './strings';

const STARS = [1, 2, 3, 4, 5];

type AppReviewStarsProps = { rating: number; onRate: (stars: number) => void };

export const AppReviewStars = ({ rating, onRate }: AppReviewStarsProps) => (
  <Box
    role="radiogroup"
    aria-label={templateTs1('appReviewStarsLabel')}
    flexDirection="row"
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
