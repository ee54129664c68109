import { Box } from 'vantu-ui/atoms/Box';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { LayoutTabBarPaddingBox } from '@/core/layout/LayoutTabBarPaddingBox';
import { HOME_CARDS } from '../cards/homeCards';
import { useGetHomeScreenVisibleCards } from '../cards/useGetHomeScreenVisibleCards';
import { useBalanceL1Queries } from '../firstLevel/useBalanceL1Queries';
import { HomeHeader } from './HomeHeader';

/** The home tab: one card for each product, and what needs the customer's attention. */
export function BalanceScreen() {
  useScreenFocusTimer('Balance');
  const refresh = useRefetchOrDelay(useBalanceL1Queries().refetch);
  const visibleCards = useGetHomeScreenVisibleCards();
  return (
    <ScrollLayout
      header={<HomeHeader />}
      enableRefresh
      onRefresh={refresh}
      safeAreaEdges={['left', 'right']}
      testID="balance-screen"
    >
      <Box paddingTop="xs">
        {HOME_CARDS.filter(({ flag }) => visibleCards[flag]).map(({ flag, Card }) => (
          <Card key={flag} />
        ))}
      </Box>
      <LayoutTabBarPaddingBox />
    </ScrollLayout>
  );
}
