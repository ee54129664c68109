import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LayoutTabBarPaddingBox } from '@/core/layout/tabBar';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { CommunityPoll } from './poll/CommunityPoll';
import type { DiscoverRoutes } from './routes';

type Props = NativeStackScreenProps<DiscoverRoutes, 'Discover'>;

/** What else the app has for this customer. Each section decides itself whether it has anything to show. */
export function VantuUpsScreen({ route }: Props) {
  useScreenFocusTimer(route.name);
  return (
    <ScrollLayout
      // Carousels reach both edges; other sections leave the gutter free themselves.
      withoutGutter
      headerHeight={HEADER_HEIGHT}
      safeAreaEdges={['left', 'right']}
      testID="discover-screen"
    >
      <CommunityPoll />
      <LayoutTabBarPaddingBox />
    </ScrollLayout>
  );
}
