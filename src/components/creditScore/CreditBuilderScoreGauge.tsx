/*
 * Draws a credit score as a dial, with the number and its band in words unless showGaugeOnly is
 * set. A score with words gets the lazily loaded ScoreDial; in every other case still Arcs are
 * stacked, a full track first and the filled part over it. Both kinds take their filling from
 * shareOf, so a score reaches equally far on either.
 */
import { lazy, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ShapesView } from 'vantu-ui/icons/ShapesView';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SCORE_RANGE, scoreBand } from '@/domain/creditInsights/creditScoreApi';
import './strings';

/** Home draws the still one alone. */
const ScoreDial = lazy(() =>
  import('./gauge/Gauge').then((module) => ({ default: module.ScoreDial })),
);

/**
 * Scores below the range give 0 and those above it give 1, so the dial can't run past its ends.
 * With a range of 300 to 850, a score of 575 gives 275 / 550 = 0.5.
 */
function shareOf(score: number): number {
  const [lowest, highest] = SCORE_RANGE;
  return Math.min(1, Math.max(0, (score - lowest) / (highest - lowest)));
}

type CreditBuilderScoreGaugeProps = {
  /** 0 where there is none. */
  score: number;
  size: number;
  /** A still and small one, without the score in words. */
  showGaugeOnly?: boolean;
  testID: string;
};

/** Where a credit score stands among all scores; an empty dial without one. */
export function CreditBuilderScoreGauge(props: CreditBuilderScoreGaugeProps) {
  const { score, size, showGaugeOnly, testID } = props;
  // Without a score the number becomes a dash, scoreBand is not asked, and only the empty track is
  // drawn.
  const hasScore = score > 0;
  return (
    <Box width={size} height={size} alignItems="center" justifyContent="center" testID={testID}>
      {hasScore && !showGaugeOnly ? (
        <Box style={StyleSheet.absoluteFill}>
          <Suspense>
            <ScoreDial size={size} share={shareOf(score)} />
          </Suspense>
        </Box>
      ) : (
        <>
          <Arc size={size} share={1} color="backgroundQuaternary" />
          {hasScore ? (
            <Arc size={size} share={shareOf(score)} color="productCreditScorePrimary" />
          ) : null}
        </>
      )}
      {showGaugeOnly ? null : (
        <>
          <Text variant="title-4x-bold">{hasScore ? `${score}` : '–'}</Text>
          <Text variant="title-s-medium" color="contentSecondary">
            {hasScore
              ? templateTs1(`creditScoreBand${scoreBand(score)}`)
              : templateTs1('creditScoreNoScore')}
          </Text>
        </>
      )}
    </Box>
  );
}

/** The dial is open at the bottom. */
const DIAL_SHARE = 0.75;
/**
 * An SVG circle starts at three o'clock and runs clockwise, so the dial begins at the lower left.
 * Its 270 degrees end at the lower right, which centres the gap at the bottom.
 */
const DIAL_START_DEGREES = 135;

function Arc({ size, share, color }: { size: number; share: number; color: ColorKey }) {
  const { colors } = useDesignTheme();
  // A tenth of the size, but at least 3: a size of 100 gives 10, and a size of 24 gives 3 instead
  // of 2.
  const strokeWidth = Math.max(3, Math.round(size / 10));
  const center = size / 2;
  // Half of the stroke lies outside the circle's line, so the radius leaves room for it. Size 100
  // with stroke 10 gives 45.
  const r = (size - strokeWidth) / 2;
  // One dash is as long as the whole circle, and the offset hides what isn't filled. A share of
  // 0.5 hides 1 - 0.75 × 0.5 = 0.625 of the circle and leaves 0.375 drawn.
  const circumference = 2 * Math.PI * r;
  return (
    <Box style={StyleSheet.absoluteFill} aria-hidden>
      <ShapesView
        width={size}
        height={size}
        viewBox={`0 0 ${size} ${size}`}
        color={colors[color]}
        strokeWidth={strokeWidth}
        fillOpacity={0}
        shapes={[
          [
            'circle',
            {
              cx: center,
              cy: center,
              r,
              strokeDasharray: `${circumference}`,
              strokeDashoffset: circumference * (1 - DIAL_SHARE * share),
              transform: `rotate(${DIAL_START_DEGREES} ${center} ${center})`,
            },
          ],
        ]}
      />
    </Box>
  );
}
