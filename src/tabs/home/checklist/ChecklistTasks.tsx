import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import Checkmark from 'vantu-ui/atoms/Checkmark';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellText } from 'vantu-ui/molecules/cells/CellText';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChecklistTask } from '@/domain/activationChecklist/endpoints';
import { taskAnalyticsForType } from './taskEvents';
import { useCreateTaskDescriptionForType } from './useCreateTaskDescriptionForType';
import { useCreateTaskOnPress } from './useCreateTaskOnPress';
import './strings';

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

/** Nothing opens for a purchase, which happens in a shop. */
const showTaskChevronIcon = ({ is_completed, client_key }: ChecklistTask): boolean =>
  !is_completed && client_key !== 'make-a-purchase';

interface ChecklistItemProps {
  product: ProductName;
  analytics?: AnalyticsPair;
  index: number;
  onPress?: () => void;
  title: string;
  description?: string;
  completed: boolean;
  showChevron: boolean;
  isFirstItem: boolean;
  disabled?: boolean;
}

function ChecklistItem(props: ChecklistItemProps) {
  const {
    product,
    analytics,
    index,
    onPress,
    title,
    description,
    completed,
    disabled,
    showChevron,
    isFirstItem,
  } = props;
  return (
    <>
      {isFirstItem ? null : <Divider />}
      <SmallCell
        // A row that opens nothing is text to a screen reader, not a button.
        accessible={showChevron}
        analytics={analytics}
        disabled={disabled}
        onPress={onPress}
        chevron={showChevron}
        testID={`activation-checklist-cell-${index}`}
        LeftmostColumn={
          <Checkmark
            selected={completed}
            // A browser's reader presses it in place of the row.
            onChange={disabled ? undefined : onPress}
            product={product}
            isPartOfControl
            analytics={['ActivationChecklistCircleIcon']}
            testID={`activation-checklist-circle-icon-${index}`}
          />
        }
        LeftColumnPrimary={
          <CellText
            multiline
            variant="title-s-bold"
            color={completed ? 'contentSecondary' : 'contentPrimary'}
            accessibilityLabel={
              completed ? `${title}, ${templateTs1('activationChecklistDone')}` : undefined
            }
            testID={`activation-checklist-cell-task-${index}`}
          >
            {title}
          </CellText>
        }
        leftColumnSecondaryLabel={description}
        multilineSecondaryLabel
      />
    </>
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
