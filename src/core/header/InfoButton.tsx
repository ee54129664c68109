import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { templateTs1 } from '@/core/strings/templateTs1';
import './headerStrings';

interface InfoButtonProps {
  onPress?: () => void;
  analytics?: AnalyticsPair;
}

const ANALYTICS: AnalyticsPair = ['InfoButton'];

export const InfoButton = ({ onPress, analytics = ANALYTICS }: InfoButtonProps) => (
  <NavigationHeaderAction
    icon="GenericLocalInfo"
    accessibilityLabel={templateTs1('infoButton')}
    onPress={onPress}
    analytics={analytics}
    testID="info-nav-button"
  />
);
