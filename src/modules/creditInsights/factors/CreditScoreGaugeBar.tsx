/*
 * Picks the colours and stops for a factor's gauge and hands everything else on to the gradient
 * bar.
 */
import {
  GradientGaugeBar,
  type GradientGaugeBarProps,
} from 'vantu-ui/molecules/progress/GradientGaugeBar';
import type { CreditScoreMetric } from '@/domain/creditInsights/scoreFactors';

type Scale = Pick<GradientGaugeBarProps, 'colors' | 'locations'>;

/**
 * The Record type demands a scale for each metric, so a new metric won't compile without one. The
 * stops of a scale rise between 0 and 1, as in 0.53, 0.71, 1.
 */
const SCALES: Record<CreditScoreMetric, Scale> = {
  paymentHistory: { colors: 'creditScorePaymentHistory', locations: [0.53, 0.71, 1] },
  creditUsage: { colors: 'creditScoreUsage', locations: [0, 0.34, 0.77] },
  creditAge: { colors: 'creditScoreAge', locations: [0.11, 0.49, 1] },
  creditChecks: { colors: 'creditScoreChecks', locations: [0, 0.5, 1] },
  availableCredit: { colors: 'creditScoreAvailableCredit', locations: [0.05, 0.24, 1] },
};

/**
 * Leaves out colours and locations, because the caller's props are spread last and would override
 * the scale.
 */
type CreditScoreGaugeBarProps = Omit<GradientGaugeBarProps, keyof Scale> & {
  creditScoreMetric: CreditScoreMetric;
};

/** Where the customer stands on the scale of one of the score's factors. */
export const CreditScoreGaugeBar = ({ creditScoreMetric, ...bar }: CreditScoreGaugeBarProps) => (
  <GradientGaugeBar {...SCALES[creditScoreMetric]} {...bar} />
);
