import { CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD } from './creditBuilderConstants';

type Score = {
  hasCreditScore: boolean;
  /** Absent until it is known. */
  score?: number;
};

type Customer = Score & { hasCreditBuilder: boolean; hasChecking: boolean; isLite: boolean };

export const hasScoreToBuild = ({ hasCreditScore, score }: Score): boolean =>
  hasCreditScore && score !== undefined && score <= CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD;

/** It takes a checking account, which its pages offer to those for whom it is worth one. */
export const mayBeOfferedCreditBuilder = (customer: Customer): boolean =>
  !customer.hasCreditBuilder &&
  !customer.isLite &&
  (customer.hasChecking || hasScoreToBuild(customer));
