import { useLayoutEffect } from 'react';
import { TaskCarousel } from '@/components/taskCarousel/TaskCarousel';
import { ActivationChecklistCard } from '../checklist/ActivationChecklistCard';
import { useGetBalanceCarouselTasks } from './useGetBalanceCarouselTasks';

type HomeTasksProps = {
  /** The tasks have their height, be it none. */
  onKnown?: () => void;
};

/** The next steps that the home screen suggests to the customer. */
export function HomeTasks({ onKnown }: HomeTasksProps) {
  const { tasks, activationChecklistTask, isLoading } = useGetBalanceCarouselTasks();
  useLayoutEffect(() => {
    if (!isLoading) onKnown?.();
  }, [isLoading, onKnown]);
  if (activationChecklistTask && !isLoading)
    return <ActivationChecklistCard task={activationChecklistTask} />;
  return <TaskCarousel tasks={tasks} isLoading={isLoading} />;
}
