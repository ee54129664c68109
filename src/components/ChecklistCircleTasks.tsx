import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { ProductName } from 'vantu-ui/theme/productNames';

type ChecklistCircleTasksProps = { tasks: number; completed: number; product?: ProductName };

/** One circle for each task, the first ones with a check. */
export function ChecklistCircleTasks(props: ChecklistCircleTasksProps) {
  const { tasks, completed, product = 'Brand' } = props;
  return (
    <Box flexDirection="row">
      {[...Array(tasks).keys()].map((index) => {
        const isDone = index < completed;
        const iconTestID = `activation-checklist-circle-icon-${index}`;
        return (
          <Box key={index} marginEnd="s">
            <CircleWell
              size="default"
              color={isDone ? `product${product}Primary` : 'backgroundPrimary'}
              testID={`activation-checklist-circle-${index}`}
            >
              {isDone ? (
                <VANTUIcon
                  name="GenericCheck"
                  size="default"
                  color="backgroundPrimary"
                  testID={iconTestID}
                />
              ) : (
                <VANTUIcon name="GenericCircle" size="sxl" color="gray300" testID={iconTestID} />
              )}
            </CircleWell>
          </Box>
        );
      })}
    </Box>
  );
}
