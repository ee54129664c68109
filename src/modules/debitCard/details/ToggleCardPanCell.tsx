import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/cards/strings';

interface ToggleCardPanCellProps {
  value: boolean;
  onValueChange: (isShown: boolean) => void;
  showBottomBorder?: boolean;
}

/** Turns a card over to its number. */
export const ToggleCardPanCell = (props: ToggleCardPanCellProps) => (
  <SwitchCell
    leftColumnPrimaryLabel={templateTs1('myCardShowCardNumberTitle')}
    LeftmostColumn={<VANTUIcon name="CardCardNumber" size="sxl" testID="toggle-card-pan-icon" />}
    value={props.value}
    onValueChange={props.onValueChange}
    borderBottom={props.showBottomBorder}
    analytics={['ShowVirtualCardNumber', { Status: props.value ? 'Showed' : 'Hidden' }]}
    testID="toggle-card-pan-cell"
  />
);
