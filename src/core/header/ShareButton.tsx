import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { NavigationHeaderTextAction } from 'vantu-ui/organisms/header/NavigationHeaderTextAction';
import { templateTs1 } from '@/core/strings/templateTs1';
import './headerStrings';

const ANALYTICS: AnalyticsPair = ['ShareButton'];

export const ShareButton = ({ onPress }: { onPress?: () => void }) => (
  <NavigationHeaderTextAction
    text={templateTs1('shareButton')}
    onPress={onPress}
    analytics={ANALYTICS}
    testID="share-nav-button"
  />
);
