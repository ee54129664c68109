/*
 * Lays out the wallet's landing page as one refreshable scroll view with cards, points, offers and
 * activity. useWalletL1Queries supplies the card and activity data and the refresh, and the screen
 * hands them down to the sections. Two route params feed hooks that wait for a new card and tell
 * what was paid. The content's height is measured on layout and compared with the window, so that
 * the card section knows whether the page scrolls.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LayoutTabBarPaddingBox } from '@/components/tabBar';
import { Extras } from '@/core/boundary/Boundary';
import { Sections } from '@/core/boundary/Sections';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSetWalletDefaultCardIfNullEffect } from '@/domain/wallet/useSetWalletDefaultCardIfNullEffect';
import { WalletActivityList } from '@/modules/wallet/activity/WalletActivityList';
import { WalletCardSection } from '@/modules/wallet/cards/WalletCardSection';
import { useTellWhatWasPaid } from '../purchase/useTellWhatWasPaid';
import type { WalletTabRoutes } from '../routes';
import { WalletSequence } from '../sequence/WalletSequence';
import { EarningBanner } from './EarningBanner';
import { OffersCard } from './OffersCard';
import { PointsTiles } from './PointsTiles';
import { useAwaitNewCard } from './useAwaitNewCard';
import { useWalletL1Queries } from './useWalletL1Queries';
import '../strings';

type Props = NativeStackScreenProps<WalletTabRoutes, 'WalletLanding'>;

/** The customer's cards, what was paid with them, and what else the wallet brings. */
export function WalletScreen({ navigation, route }: Props) {
  const { cards, activity, isRefreshing, refresh } = useWalletL1Queries();
  const { isScrollable, onContentLayout } = useIsScrollable();
  // Shared by the layout, which receives it as scrollViewRef, and the activity list, so that both
  // refer to the same scroll view.
  const scrollView = useRef<ScrollViewInstance>(null);
  // The empty list stands for cards that haven't loaded as well as for none; isError and isLoading
  // below tell the cases apart.
  const walletCards = cards.data?.cards ?? [];
  // REMOVED cards stay in walletCards but don't count, so a list with nothing else gives false.
  const hasWalletCards = walletCards.some(({ state }) => state !== 'REMOVED');
  useScreenFocusTimer(route.name);
  useSetWalletDefaultCardIfNullEffect();
  // The params may be missing, so this hook and the next are then called with undefined and not
  // skipped.
  useAwaitNewCard(navigation, route.params?.cardIdToPoll);
  useTellWhatWasPaid(navigation, route.params?.transactionAmount);
  // The failure card needs both an error and no data, so a failed refresh leaves cards that were
  // already loaded on the page.
  return (
    <ScrollLayout
      safeAreaEdges={['left', 'right']}
      enableRefresh
      refreshing={isRefreshing}
      onRefresh={refresh}
      product="Wallet"
      scrollViewRef={scrollView}
      scrollHandler={activity.scrollHandler}
      testID="wallet-landing"
    >
      <Box onLayout={onContentLayout}>
        <Sections>
          {cards.isError && !cards.data ? (
            <LoadFailedCard
              title={templateTs1('walletCardsLoadFailed')}
              testID="wallet-cards-failed"
            />
          ) : (
            <WalletCardSection
              walletCards={walletCards}
              hasWalletCards={hasWalletCards}
              isLoading={!cards.data}
              isScrollable={isScrollable}
            />
          )}
          <PointsTiles />
          <Extras>
            <EarningBanner />
            <OffersCard />
          </Extras>
          <WalletActivityList {...activity} scrollView={scrollView} />
        </Sections>
      </Box>
      <LayoutTabBarPaddingBox />
      <Extras>
        <WalletSequence hasCards={hasWalletCards} isReady={!cards.isLoading} />
      </Extras>
    </ScrollLayout>
  );
}

/** Whether the content is longer than the window. */
function useIsScrollable() {
  const { height } = useThemedWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  // The height starts at 0, so isScrollable is false until the first layout. If the window less
  // the header came to 700, content of 700 would still count as fitting and 701 as scrollable.
  return {
    isScrollable: contentHeight > height - HEADER_HEIGHT,
    // Attached to the inner Box, so the padding for the tab bar below it isn't part of the
    // measured height.
    onContentLayout: (event: { nativeEvent: { layout: { height: number } } }) =>
      setContentHeight(event.nativeEvent.layout.height),
  };
}
