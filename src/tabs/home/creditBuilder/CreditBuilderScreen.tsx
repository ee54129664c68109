import type { RouteProp } from '@react-navigation/native';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { useLayoutTabBarPadding } from '@/core/layout/tabBar';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CB_TABS } from '@/domain/creditBuilder/creditBuilderConstants';
import { CreditBuilderTab } from '@/modules/creditBuilder/CreditBuilderTab';
import type { CreditBuilderRoutes } from '@/modules/creditBuilder/routes';
import './strings';

const CreditInsightsTab = lazyScreen(() =>
  import('@/modules/creditInsights/CreditInsightsTab').then((module) => module.CreditInsightsTab),
);

type Props = { route: RouteProp<CreditBuilderRoutes, 'CreditBuilder'> };

/** The credit builder account, and beside it the score that it builds. */
export function CreditBuilderScreen({ route: { params } }: Props) {
  const bottomPadding = useLayoutTabBarPadding();
  useScreenFocusTimer('CreditBuilder');
  return (
    <SegmentedControlScrollLayout
      headerHeight={HEADER_HEIGHT}
      options={[templateTs1('creditBuilderTabAccount'), templateTs1('creditBuilderTabScore')]}
      initialIndex={params?.focusOnTab ?? CB_TABS.creditBuilder}
      analytics={['CreditBuilder']}
      screenBottomPadding={bottomPadding}
      testID="credit-builder-screen"
    >
      <CreditBuilderTab />
      <CreditInsightsTab />
    </SegmentedControlScrollLayout>
  );
}
