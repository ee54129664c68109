import { useLayoutEffect } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { TASK_HEIGHT, TaskCarouselCell } from 'vantu-ui/molecules/Task';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ActivationChecklistCard } from '../checklist/ActivationChecklistCard';
import type { BalanceTask } from './BalanceTask';
import { useGetBalanceCarouselTasks } from './useGetBalanceCarouselTasks';
import './strings';

type HomeTasksProps = {
  /** The tasks have their height, be it none. */
  onKnown?: () => void;
};

/** The next steps that the home screen suggests to the customer. */
export function HomeTasks({ onKnown }: HomeTasksProps) {
  const carousel = useGetBalanceCarouselTasks();
  useLayoutEffect(() => {
    if (!carousel.isLoading) onKnown?.();
  }, [carousel.isLoading, onKnown]);
  return <BalanceTaskCarousel {...carousel} />;
}

interface BalanceTaskCarouselProps {
  tasks: BalanceTask[];
  activationChecklistTask?: BalanceTask;
  isLoading: boolean;
}

function BalanceTaskCarousel(props: BalanceTaskCarouselProps) {
  const { tasks, activationChecklistTask, isLoading } = props;
  const { spacing } = useDesignTheme();
  const width = useThemedWindowDimensions().width - 2 * spacing.gutter;
  if (isLoading) return null;
  if (activationChecklistTask) return <ActivationChecklistCard task={activationChecklistTask} />;
  if (tasks.length === 0) return null;
  return (
    // From edge to edge of the page, so that the next task peeks in while the strip moves.
    <AnimatedBox marginBottom="m" style={{ marginHorizontal: -spacing.gutter }}>
      <Carousel
        data={tasks}
        itemWidth={width}
        gap="gutter"
        paddingHorizontal="gutter"
        height={TASK_HEIGHT}
        getPaginationItemAccessibilityLabel={(index, total) =>
          templateTs1('taskXOfX', { current: String(index + 1), total: String(total) })
        }
        renderItem={({ item }) => (
          <TaskCarouselCell
            key={item.key}
            analytics={item.analytics}
            header={item.header}
            subheader={item.subheader}
            onPress={item.onPress}
            testID={item.testID}
            product={item.product}
            width={width}
          />
        )}
        testID="card-task-carousel"
      />
    </AnimatedBox>
  );
}
