/*
 * Draws the top of a factor's page: the gauge, the grade in words, a four-column table of the
 * figures behind each grade, and a summary. All of it comes from one factor item, apart from the
 * figures in the table, which arrive separately and may be missing. The table is exported on its
 * own and turns its order round for some factors.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { GradeRanges, ScoreGrade } from '@/domain/creditInsights/endpoints';
import {
  type CreditScoreMetric,
  EMPTY_RANGES_MAPPING,
  getColorByType,
  isFactorUnavailable,
  mapValueToDisplay,
  type ScoreFactorItem,
} from '@/domain/creditInsights/scoreFactors';
import { CreditScoreGaugeBar } from './CreditScoreGaugeBar';

/**
 * The ranges are optional because the header may be drawn before they are loaded; the table then
 * gets the empty mapping.
 */
type HeaderProps = { scoreFactorItem: ScoreFactorItem; ranges?: GradeRanges };

/** How a factor stands: its gauge, the grade, and which figures earn which grade. */
export function CreditScoreFactorDetailsHeader({ scoreFactorItem: item, ranges }: HeaderProps) {
  // An unavailable factor keeps its gauge, disabled, but loses the grade, as there is no value to
  // name or colour. A missing gauge percentage puts the indicator at 0.
  const isUnavailable = isFactorUnavailable(item);
  return (
    <Box alignItems="center" gap="m" paddingTop="m">
      <CreditScoreGaugeBar
        creditScoreMetric={item.creditScoreMetric}
        indicatorPosition={item.gaugePercentage ?? 0}
        headerText={item.secondarySubtitle}
        subheaderText={item.secondaryTitle}
        disabled={isUnavailable}
        testID="header-gauge"
      />
      {isUnavailable ? null : (
        <Text variant="title-xl-bold-corvel" color={getColorByType(item.value)}>
          {mapValueToDisplay(item.value)}
        </Text>
      )}
      <CreditScoreFactorsGrading
        ranges={ranges ?? EMPTY_RANGES_MAPPING}
        creditScoreMetric={item.creditScoreMetric}
      />
      <Text
        variant="body-s-regular"
        color="contentSecondary"
        textAlign="center"
        testID="score-factor-summary"
      >
        {item.scoreIngredientDetails.factorSummary}
      </Text>
    </Box>
  );
}

/**
 * Ordered from worst to best, which the reversal below relies on. Each column takes 25% of the
 * width, so another grade would need that changed as well.
 */
const GRADES: [ScoreGrade, string][] = [
  ['below_average', 'Below Average'],
  ['average', 'Average'],
  ['good', 'Good'],
  ['excellent', 'Excellent'],
];

/** Of these little is good, so their scale begins with the best grade. */
const BEST_FIRST: CreditScoreMetric[] = ['creditUsage', 'creditChecks'];

type GradingProps = { ranges: GradeRanges; creditScoreMetric: CreditScoreMetric };

export function CreditScoreFactorsGrading({ ranges, creditScoreMetric }: GradingProps) {
  // toReversed makes a copy. Reversing in place would alter the shared GRADES, so the order would
  // flip with each render and for the other factors too. For creditUsage the columns read
  // Excellent, Good, Average, Below Average; for paymentHistory, Below Average comes first. The
  // test ids count columns, not grades, so score-factor-grading-0 is Excellent in the first case
  // and Below Average in the second. The last column keeps a translucent border, which leaves all
  // four equally wide.
  const grades = BEST_FIRST.includes(creditScoreMetric) ? GRADES.toReversed() : GRADES;
  return (
    <Box flexDirection="row" width="100%">
      {grades.map(([grade, label], index) => (
        <Box
          key={grade}
          width="25%"
          alignItems="center"
          justifyContent="space-between"
          gap="tiny"
          paddingHorizontal="xtiny"
          borderRightWidth={1}
          borderRightColor={index < grades.length - 1 ? 'borderSecondary' : 'translucent'}
          testID={`score-factor-grading-${index}`}
        >
          <Text
            variant="eyebrow-micro-medium"
            color="contentTertiary"
            textAlign="center"
            textTransform="capitalize"
            testID={`score-factor-grading-${index}-label`}
          >
            {label}
          </Text>
          <Text
            variant="title-xs-medium"
            color="contentSecondary"
            textAlign="center"
            testID={`score-factor-grading-${index}-value`}
          >
            {ranges[grade]}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
