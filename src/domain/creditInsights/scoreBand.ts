/** The lowest and the highest score there is. */
export const SCORE_RANGE = [300, 850] as const;

export type ScoreBand = 'BelowAverage' | 'Average' | 'Good' | 'Excellent';

export function scoreBand(score: number): ScoreBand {
  if (score > 780) return 'Excellent';
  if (score > 660) return 'Good';
  return score > 600 ? 'Average' : 'BelowAverage';
}
