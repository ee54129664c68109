import type { Tradeline } from '@/domain/creditInsights/endpoints';
import type { ScoreFactorRouteName } from '@/domain/creditInsights/scoreFactorRoutes';
import type { ScoreFactorItem } from '@/domain/creditInsights/scoreFactors';

type ScoreFactorParams =
  | {
      /** Links don't bring it. */
      scoreFactorItem?: ScoreFactorItem;
      /** Begins with the accounts that weren't on the report before. */
      showNewAccount?: boolean;
    }
  | undefined;

/** What is behind a credit score, in the stack of the credit builder. */
export type CreditInsightsRoutes = Record<ScoreFactorRouteName, ScoreFactorParams> & {
  /** For a factor that the customer's report says nothing of. */
  CreditScoreFactorDetails: { item: ScoreFactorItem };
  CreditScoreClosedAccounts: { closedAccounts?: Tradeline[] } | undefined;
  CreditInsightsVantageScoreInfo: undefined;
  CreditScoreFTUX: { milestoneId?: string } | undefined;
};
