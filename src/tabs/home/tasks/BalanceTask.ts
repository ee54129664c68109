import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { ProductName } from 'vantu-ui/theme/productNames';

/** A next step that the home screen suggests. */
export type BalanceTask = {
  key: string;
  header: string;
  subheader: string;
  onPress: () => unknown;
  testID: string;
  analytics: AnalyticsPair;
  product?: ProductName;
  /** Stays in front while the others take turns. */
  highlighted?: boolean;
  /** What a task needs that is drawn in a way of its own. */
  extras?: { name: string; value?: string | number }[];
};

/** What the rule of one task comes to; no task, nothing to suggest. */
export type TaskResult = { isLoading: boolean; task?: BalanceTask };
