import { getKitString } from 'vantu-ui/strings/getKitString';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LeaveButton, type LeaveButtonProps } from './LeaveButton';
import './headerStrings';

export const CloseButton = ({ navigationAction = 'pop-to-top', ...props }: LeaveButtonProps) => (
  <LeaveButton
    {...props}
    navigationAction={navigationAction}
    icon="GenericClose"
    accessibilityLabel={getKitString('close')}
    accessibilityHint={templateTs1('closeScreenAccessibilityHint')}
    testID="close-nav-icon"
  />
);
