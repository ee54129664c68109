/*
 * Lays out the home tab as one refreshable scroll view under the header. The interrupting modules
 * and the nearest offer come in through dynamic imports, apart from the screen's own code.
 * SequencedModules draws nothing and is mounted only for its hooks.
 */
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { LayoutTabBarPaddingBox } from '@/core/layout/LayoutTabBarPaddingBox';
import { refreshHome } from '@/domain/l1Queries/refreshHome';
import { HomeSections } from '../page/HomeSections';
import { lazySection } from '../page/lazySection';
import { HomeHeader } from './HomeHeader';
import { useHandleAllLoansCanceled } from './useHandleAllLoansCanceled';

const SequencedModules = lazySection(() =>
  import('../sequence/SequencedModules').then((module) => module.SequencedModules),
);

const NearestOffer = lazySection(() =>
  import('../nearestOffer/NearestOffer').then((module) => module.NearestOffer),
);

/** The home tab: one card for each product, and what needs the customer's attention. */
export function BalanceScreen() {
  useScreenFocusTimer('Balance');
  useHandleAllLoansCanceled();
  const refresh = useRefetchOrDelay(refreshHome);
  // Only the sides are inset here, because the header adds the top inset itself.
  return (
    <ScrollLayout
      header={<HomeHeader />}
      enableRefresh
      onRefresh={refresh}
      safeAreaEdges={['left', 'right']}
      testID="balance-screen"
    >
      <HomeSections />
      <LayoutTabBarPaddingBox />
      <SequencedModules />
      <NearestOffer />
    </ScrollLayout>
  );
}
