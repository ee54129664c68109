import { CloseButton } from './CloseButton';
import type { LeaveButtonProps } from './LeaveButton';

export const createNavigationCloseButtonWithCustomColor = (options: LeaveButtonProps) => () => (
  <CloseButton {...options} />
);
