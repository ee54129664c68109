import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/activationChecklist/strings';

type CheckliskCircleTasksProps = { tasks: number; completed: number };

/** One circle for each task, the first ones filled. */
export const CheckliskCircleTasks = ({ tasks, completed }: CheckliskCircleTasksProps) => (
  <Box
    accessible
    role="img"
    accessibilityLabel={templateTs1('activationChecklistProgress', { completed, tasks })}
    flexDirection="row"
    flexWrap="wrap"
  >
    {[...Array(tasks).keys()].map((index) => (
      <Box key={`activation-checklist-circle-box-${index}`} marginEnd="xs">
        <CircleWell
          size="l"
          color={index < completed ? 'productCashPrimary' : 'backgroundPrimary'}
          testID={`activation-checklist-circle-${index}`}
        >
          {index < completed ? (
            <VANTUIcon
              name="GenericCheck"
              size="l"
              color="contentPrimaryDark"
              testID={`activation-checklist-circle-icon-${index}`}
            />
          ) : null}
        </CircleWell>
      </Box>
    ))}
  </Box>
);
