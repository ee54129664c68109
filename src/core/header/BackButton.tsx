import { getKitString } from 'vantu-ui/strings/getKitString';
import { LeaveButton, type LeaveButtonProps } from './LeaveButton';

export const BackButton = ({ navigationAction = 'go-back', ...props }: LeaveButtonProps) => (
  <LeaveButton
    {...props}
    navigationAction={navigationAction}
    icon="GenericChevronLeft"
    accessibilityLabel={getKitString('back')}
    testID="back-nav-icon"
  />
);
