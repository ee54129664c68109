import type {
  GradeRanges,
  ScoreFactorSlug,
  ScoreGrade,
  ScoreIngredientRanges,
  ScoreIngredients,
} from '@/domain/creditInsights/endpoints';

type Ingredient = {
  factor: ScoreFactorSlug;
  /** The figures at which the next grade begins, from the left of the scale. */
  steps: [number, number, number];
  /** At the right end of the scale. */
  full: number;
  /** For factors of which little is good. */
  isBestFirst?: true;
  ranges: GradeRanges;
  description: string;
  /** For those who do well, and for the others. */
  strength: string;
  weakness: string;
};

/** The weightiest first. */
export const INGREDIENTS: Ingredient[] = [
  {
    factor: 'payment-history',
    steps: [95, 98, 100],
    full: 100,
    ranges: { below_average: '0–94%', average: '95–97%', good: '98–99%', excellent: '100%' },
    description: 'Lenders want to see that you pay on time.',
    strength: 'You pay on time, which helps your score more than anything else.',
    weakness: 'Late payments stay on your report for seven years, but weigh less with time.',
  },
  {
    factor: 'credit-usage',
    steps: [10, 30, 50],
    full: 100,
    isBestFirst: true,
    ranges: { excellent: '0–9%', good: '10–29%', average: '30–49%', below_average: '50%+' },
    description: 'How much of your credit cards’ limits you use.',
    strength: 'You use little of your credit. Lenders like to see less than 30%.',
    weakness: 'Pay down your cards below 30% of their limits to help your score.',
  },
  {
    factor: 'credit-age',
    steps: [24, 60, 96],
    full: 180,
    ranges: { below_average: '0–1 yrs', average: '2–4 yrs', good: '5–7 yrs', excellent: '8+ yrs' },
    description: 'How long you have had your accounts, on average.',
    strength: 'Your accounts have been open for a long time. Keep the oldest ones.',
    weakness: 'Your accounts are still young. Time helps, and so does opening few new ones.',
  },
  {
    factor: 'credit-checks',
    steps: [1, 3, 5],
    full: 10,
    isBestFirst: true,
    ranges: { excellent: '0', good: '1–2', average: '3–4', below_average: '5+' },
    description: 'How often lenders looked at your report in the last two years.',
    strength: 'Few lenders have checked your credit. Each check counts for about two years.',
    weakness: 'Many lenders have checked your credit. Apply for new credit only when you need it.',
  },
  {
    factor: 'available-credit',
    steps: [1000, 5000, 15_000],
    full: 30_000,
    ranges: {
      below_average: '$0–999',
      average: '$1k–4.9k',
      good: '$5k–14.9k',
      excellent: '$15k+',
    },
    description: 'What your credit cards let you spend beyond what you owe.',
    strength: 'You have credit to spare, which shows that you handle it well.',
    weakness: 'Paying down your balances leaves you more credit to spare.',
  },
];

const GRADES: ScoreGrade[] = ['below_average', 'average', 'good', 'excellent'];

const scaleOf = (factor: ScoreFactorSlug) =>
  INGREDIENTS.find((one) => one.factor === factor) as Ingredient;

export function gradeOf(factor: ScoreFactorSlug, value: number): ScoreGrade {
  const { steps, isBestFirst } = scaleOf(factor);
  const index = steps.filter((step) => value >= step).length;
  return GRADES[isBestFirst ? 3 - index : index] as ScoreGrade;
}

export const placeOf = (factor: ScoreFactorSlug, value: number): number =>
  Math.min(1, value / scaleOf(factor).full);

export const ingredients: ScoreIngredients = {
  ingredients: INGREDIENTS.map(({ factor, description, strength, weakness }) => ({
    factor,
    description,
    summaries: {
      below_average: weakness,
      average: weakness,
      good: strength,
      excellent: strength,
    },
  })),
};

export const ingredientRanges: ScoreIngredientRanges = {
  ranges: Object.fromEntries(INGREDIENTS.map(({ factor, ranges }) => [factor, ranges])),
};
