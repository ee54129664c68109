import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import Checkmark from 'vantu-ui/atoms/Checkmark';
import { Divider } from 'vantu-ui/atoms/Divider';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellText } from 'vantu-ui/molecules/cells/CellText';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';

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

export function ChecklistItem(props: ChecklistItemProps) {
  const { product, analytics, index, onPress, title, description, completed, disabled } = props;
  const { showChevron, isFirstItem } = props;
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
