import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { lazySection } from './lazySection';
import { type HomeSection, OFFER_SECTIONS, PRODUCT_SECTIONS, TOP_SECTIONS } from './sections';
import { OnTasksKnownContext, useTasksArrival } from './tasksArrival';
import { useGetHomeScreenVisibleCards } from './useGetHomeScreenVisibleCards';
import './strings';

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

/** For customers who hold nothing that the home screen shows. */
const NoProducts = () => (
  <Box flexGrow={1} justifyContent="center" alignItems="center" gap="tiny" padding="xl">
    <Text variant="title-m-bold" textAlign="center" accessibilityRole="header">
      {templateTs1('homeNoProductsHeader')}
    </Text>
    <Text variant="body-m-regular" color="contentSecondary" textAlign="center">
      {templateTs1('homeNoProductsBody')}
    </Text>
  </Box>
);
