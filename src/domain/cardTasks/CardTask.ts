import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';

/** A next step with the customer's card. */
export type CardTask = {
  key: string;
  header: string;
  subheader: string;
  onPress: () => unknown;
  testID: string;
  analytics: AnalyticsPair;
};

/** No task, nothing to suggest. */
export type CardTaskResult = { isLoading: boolean; task?: CardTask };
