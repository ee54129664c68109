import { Box } from 'vantu-ui/atoms/Box';
import { useGetHomeScreenVisibleCards } from '../cards/useGetHomeScreenVisibleCards';
import { NoProducts } from '../screens/NoProducts';
import { OnTasksKnownContext } from '../tasks/OnTasksKnownContext';
import type { HomeSection } from './HomeSection';
import { lazySection } from './lazySection';
import { OFFER_SECTIONS } from './offerSections';
import { PRODUCT_SECTIONS } from './productSections';
import { TOP_SECTIONS } from './topSections';
import { useTasksArrival } from './useTasksArrival';

const UNSEEN = { display: 'none' } as const;

const HomeTasks = lazySection(() =>
  import('../tasks/HomeTasks').then((module) => module.HomeTasks),
);

/**
 * What the home screen holds. No place can be kept for the tasks, which may be tall, small or none,
 * so what follows them loads unseen until they are known. Products don't wait for long: tasks that
 * come later than that go below them.
 */
export function HomeSections() {
  const visibleCards = useGetHomeScreenVisibleCards();
  const { areKnown, areLate, onKnown } = useTasksArrival();
  const isShown = ({ product }: HomeSection) => !product || visibleCards[product];
  const draw = (sections: HomeSection[]) =>
    sections.filter(isShown).map(({ key, Section }) => <Section key={key} />);
  const hasProducts = visibleCards.showBankingCard || PRODUCT_SECTIONS.some(isShown);

  const tasks = <HomeTasks key="tasks" />;
  const products = (
    <Box key="products" style={areKnown || areLate ? undefined : UNSEEN}>
      {draw(PRODUCT_SECTIONS)}
    </Box>
  );
  return (
    <OnTasksKnownContext value={onKnown}>
      {draw(TOP_SECTIONS)}
      {areLate ? [products, tasks] : [tasks, products]}
      <Box style={areKnown ? undefined : UNSEEN}>
        {draw(OFFER_SECTIONS)}
        {hasProducts ? null : <NoProducts />}
      </Box>
    </OnTasksKnownContext>
  );
}
