import { CloseButton } from './CloseButton';
import { type HeaderButtonOptions, toButtonProps } from './headerButtonOptions';

export const createNavigationCloseButton = (options: HeaderButtonOptions) => () => (
  <CloseButton {...toButtonProps(options)} />
);
