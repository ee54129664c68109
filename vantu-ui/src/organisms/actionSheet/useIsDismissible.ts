export type DismissalWay = 'CloseButton' | 'Backdrop' | 'SwipeDown';

/** Whether customers may close a sheet, or the ways in which they may. */
export type Dismissal = boolean | readonly DismissalWay[];

export function useIsDismissible(isDismissible: Dismissal) {
  const allows = (way: DismissalWay) =>
    typeof isDismissible === 'boolean' ? isDismissible : isDismissible.includes(way);
  return {
    isDismissibleCloseButton: allows('CloseButton'),
    isDismissibleBackdrop: allows('Backdrop'),
    isDismissibleSwipeDown: allows('SwipeDown'),
  };
}
