import { BackButton } from './BackButton';
import { type HeaderButtonOptions, toButtonProps } from './headerButtonOptions';

export const createNavigationBackButton = (options: HeaderButtonOptions) => () => (
  <BackButton {...toButtonProps(options)} />
);
