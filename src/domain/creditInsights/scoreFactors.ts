import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  CreditScoreSnapshot,
  GradeRanges,
  ScoreFactorSlug,
  ScoreGrade,
  ScoreIngredients,
} from './endpoints';
import { getScoreFactorRouteName, type ScoreFactorRouteName } from './scoreFactorRoutes';
import './strings';

export type CreditScoreMetric =
  'paymentHistory' | 'creditUsage' | 'creditAge' | 'creditChecks' | 'availableCredit';

/** How a factor of the score stands, as the screens show it. */
export type ScoreFactorItem = {
  factor: ScoreFactorSlug;
  /** Its screen. */
  key: ScoreFactorRouteName;
  creditScoreMetric: CreditScoreMetric;
  label: string;
  /** What the figure counts. */
  secondaryTitle: string;
  /** The figure itself, or `SCORE_FACTOR_UNAVAILABLE`. */
  secondarySubtitle: string;
  value: ScoreGrade | 'unavailable';
  gaugePercentage?: number;
  scoreIngredientDetails: { factorSummary: string };
  testID: string;
};

/** In the figure's place where the customer's report says nothing of a factor. */
export const SCORE_FACTOR_UNAVAILABLE = 'unavailable';

export const isFactorUnavailable = ({ secondarySubtitle }: ScoreFactorItem) =>
  secondarySubtitle === SCORE_FACTOR_UNAVAILABLE;

export const EMPTY_RANGES_MAPPING: GradeRanges = {
  below_average: '–',
  average: '–',
  good: '–',
  excellent: '–',
};

const FACTORS: Record<ScoreFactorSlug, { metric: CreditScoreMetric; name: string }> = {
  'payment-history': { metric: 'paymentHistory', name: 'PaymentHistory' },
  'credit-usage': { metric: 'creditUsage', name: 'CreditUsage' },
  'credit-age': { metric: 'creditAge', name: 'CreditAge' },
  'credit-checks': { metric: 'creditChecks', name: 'RecentCredit' },
  'available-credit': { metric: 'availableCredit', name: 'AvailableCredit' },
};

/** The factors in the order in which the bureau weighs them. */
export const getScoreFactorItems = (
  snapshot?: CreditScoreSnapshot,
  mapping?: ScoreIngredients,
): ScoreFactorItem[] =>
  (snapshot && mapping?.ingredients)?.map(({ factor, summaries, description }) => {
    const { metric, name } = FACTORS[factor];
    const standing = snapshot.factors[factor];
    return {
      factor,
      key: getScoreFactorRouteName(factor),
      creditScoreMetric: metric,
      label: templateTs1(`scoreFactors${name}`) ?? '',
      secondaryTitle: templateTs1(`scoreFactors${name}Figure`) ?? '',
      secondarySubtitle: standing?.figure ?? SCORE_FACTOR_UNAVAILABLE,
      value: standing?.grade ?? 'unavailable',
      gaugePercentage: standing?.gauge_percentage,
      scoreIngredientDetails: {
        factorSummary: standing ? summaries[standing.grade] : description,
      },
      testID: `score-factor-${factor}`,
    };
  }) ?? [];

const GRADE_TEXTS = new Map<string, string>([
  ['good', 'ciScoreGoodExclamation'],
  ['excellent', 'ciScoreExcellentExclamation'],
  ['average', 'ciScoreAverage'],
  ['below_average', 'ciScoreBelowAverage'],
]);

/** A grade in words. */
export const mapValueToDisplay = (grade: string): string =>
  templateTs1(GRADE_TEXTS.get(grade) ?? 'ciScoreUnavailable') ?? '';

const GRADE_COLORS = new Map<string, ColorKey>([
  ['good', 'accentG'],
  ['excellent', 'accentG'],
  ['average', 'contentSecondary'],
  ['below_average', 'contentSecondary'],
]);

export const getColorByType = (grade: string): ColorKey =>
  GRADE_COLORS.get(grade) ?? 'contentTertiary';
