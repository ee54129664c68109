import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { LayoutTabBarPaddingBox } from '@/core/layout/LayoutTabBarPaddingBox';
import { useGetHomeScreenVisibleCards } from '../cards/useGetHomeScreenVisibleCards';
import { refreshHome } from '../firstLevel/refreshHome';
import { HOME_SECTIONS } from '../page/homeSections';
import { lazySection } from '../page/lazySection';
import { HomeHeader } from './HomeHeader';
import { NoProducts } from './NoProducts';
import { useHandleAllLoansCanceled } from './useHandleAllLoansCanceled';

const SequencedModules = lazySection(() =>
  import('../sequence/SequencedModules').then((module) => module.SequencedModules),
);

/** The home tab: one card for each product, and what needs the customer's attention. */
export function BalanceScreen() {
  useScreenFocusTimer('Balance');
  useHandleAllLoansCanceled();
  const refresh = useRefetchOrDelay(refreshHome);
  const visibleCards = useGetHomeScreenVisibleCards();
  const sections = HOME_SECTIONS.filter(({ product }) => !product || visibleCards[product]);
  return (
    <ScrollLayout
      header={<HomeHeader />}
      enableRefresh
      onRefresh={refresh}
      safeAreaEdges={['left', 'right']}
      testID="balance-screen"
    >
      {sections.map(({ key, Section }) => (
        <Section key={key} />
      ))}
      {sections.some(({ product }) => product) ? null : <NoProducts />}
      <LayoutTabBarPaddingBox />
      <SequencedModules />
    </ScrollLayout>
  );
}
