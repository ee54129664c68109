import { BalanceTaskCarousel } from './BalanceTaskCarousel';
import { useGetBalanceCarouselTasks } from './useGetBalanceCarouselTasks';

/** The next steps that the home screen suggests to the customer. */
export const HomeTasks = () => <BalanceTaskCarousel {...useGetBalanceCarouselTasks()} />;
