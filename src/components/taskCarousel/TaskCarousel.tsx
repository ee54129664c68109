/*
 * Shows tasks as cells in a sideways strip, each as wide as the page without its gutters. The
 * window width and the theme's gutter give the cell width, the surrounding box takes back the
 * page's gutters with a negative margin, and the carousel adds the same gutter again as padding
 * and as the gap between cells. While loading, or without tasks, nothing is drawn. The import of
 * the local strings registers the text that the pagination label is made from.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { TaskCarouselCell, useTaskHeight } from 'vantu-ui/molecules/Task';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface TaskItem {
  /**
   * Serves as the React key of the cell, so it should differ between the tasks of one carousel.
   */
  key: string;
  header: string;
  subheader: string;
  onPress: () => unknown;
  testID: string;
  analytics: AnalyticsPair;
  product?: ProductName;
}

interface Props {
  tasks?: TaskItem[];
  isLoading?: boolean;
  /** Gives its colours to tasks that have none of their own. */
  product?: ProductName;
  includePagination?: boolean;
  testID?: string;
}

/** The customer's next steps, one beside the other. */
export function TaskCarousel(props: Props) {
  const { tasks, isLoading, product, includePagination, testID = 'card-task-carousel' } = props;
  const { spacing } = useDesignTheme();
  const height = useTaskHeight();
  // The page's gutter comes off on both sides: a window of 390 with a gutter of 16 gives cells of
  // 358. The carousel and the cell get the same number, so they must change together.
  const width = useThemedWindowDimensions().width - 2 * spacing.gutter;
  // Stands after the hooks, since React needs them to run in the same order at each drawing. A
  // missing list and an empty one are treated alike.
  if (isLoading || !tasks?.length) return null;
  return (
    // From edge to edge of the page, so that the next task peeks in while the strip moves.
    <AnimatedBox marginBottom="m" style={{ marginHorizontal: -spacing.gutter }}>
      <Carousel
        data={tasks}
        itemWidth={width}
        gap="gutter"
        paddingHorizontal="gutter"
        height={height}
        includePagination={includePagination}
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
            product={item.product ?? product}
            width={width}
          />
        )}
        testID={testID}
      />
    </AnimatedBox>
  );
}
