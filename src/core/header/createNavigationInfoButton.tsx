import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { InfoButton } from './InfoButton';

interface InfoButtonOptions {
  onPress: () => void;
  analytics?: AnalyticsPair;
}

export const createNavigationInfoButton = (options: InfoButtonOptions) => () => (
  <InfoButton onPress={options.onPress} analytics={options.analytics} />
);
