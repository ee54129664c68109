import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { ChecklistTask } from '@/domain/activationChecklist/endpoints';
import { useCreateTaskDescriptionForType } from '../hooks/useCreateTaskDescriptionForType';
import { useCreateTaskOnPress } from '../hooks/useCreateTaskOnPress';
import { showTaskChevronIcon } from '../rules/showTaskChevronIcon';
import { taskAnalyticsForType } from '../rules/taskEvents';
import { ChecklistItem } from './ChecklistItem';

type ChecklistTasksProps = { tasks: ChecklistTask[]; product: ProductName };

export function ChecklistTasks({ tasks, product }: ChecklistTasksProps) {
  const describe = useCreateTaskDescriptionForType(tasks);
  const createOnPress = useCreateTaskOnPress();
  return (
    <Card variant="flat">
      {tasks.map((task, index) => {
        const onPress = createOnPress(task.client_key);
        return (
          <ChecklistItem
            key={task.client_key}
            index={index}
            isFirstItem={index === 0}
            product={product}
            title={task.title}
            description={describe(task.client_key)}
            completed={task.is_completed}
            disabled={task.is_completed}
            showChevron={onPress !== undefined && showTaskChevronIcon(task)}
            analytics={taskAnalyticsForType(task.client_key)}
            onPress={onPress}
          />
        );
      })}
    </Card>
  );
}

const PLACES = ['first', 'second', 'third', 'fourth'];

export const ChecklistTasksSkeleton = () => (
  <Card variant="flat" testID="activation-checklist-loading">
    {PLACES.map((place) => (
      <SmallCell key={place} skeleton testID={`activation-checklist-${place}`} />
    ))}
  </Card>
);
