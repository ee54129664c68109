import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { TASK_HEIGHT, Task } from 'vantu-ui/molecules/tasks/Task';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useLoanAutopayTasks } from './useLoanAutopayTasks';

/** Offers to let the loans pay themselves. */
export function LoansTaskCarousel() {
  const { spacing } = useDesignTheme();
  const width = useThemedWindowDimensions().width - 2 * spacing.gutter;
  const tasks = useLoanAutopayTasks();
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
        includePagination={false}
        renderItem={({ item }) => (
          <Task
            key={item.key}
            header={item.header}
            subHeader={item.subheader}
            onPress={item.onPress}
            analytics={item.analytics}
            product="Loans"
            width={width}
            testID={item.testID}
          />
        )}
        testID="borrow-widget-carousel"
      />
    </AnimatedBox>
  );
}
