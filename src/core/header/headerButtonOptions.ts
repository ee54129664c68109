import type { LeaveButtonProps } from './LeaveButton';

export interface HeaderButtonOptions extends LeaveButtonProps {
  /** For a button on a bright header. */
  dark?: boolean;
}

/** What back and close buttons are told by the records they are made from. */
export const toButtonProps = ({
  dark,
  color,
  ...button
}: HeaderButtonOptions): LeaveButtonProps => ({
  ...button,
  color: dark ? 'accentAExtraDark' : undefined,
});
