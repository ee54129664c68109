import { useContext, useLayoutEffect } from 'react';
import { OnTasksKnownContext } from '../page/tasksArrival';
import { BalanceTaskCarousel } from './BalanceTaskCarousel';
import { useGetBalanceCarouselTasks } from './useGetBalanceCarouselTasks';

/** The next steps that the home screen suggests to the customer. */
export function HomeTasks() {
  const carousel = useGetBalanceCarouselTasks();
  const onKnown = useContext(OnTasksKnownContext);
  useLayoutEffect(() => {
    if (!carousel.isLoading) onKnown();
  }, [carousel.isLoading, onKnown]);
  return <BalanceTaskCarousel {...carousel} />;
}
