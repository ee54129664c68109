import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { useImperativeStartPopoverTour } from './useImperativeStartPopoverTour';

const nothing = () => {};

/** Shows the customer their points, once the home screen has come to rest. */
export function useAccountRecoveryMergedPopover() {
  const startTour = useImperativeStartPopoverTour();
  return () => {
    setTimeout(
      () =>
        startTour({
          tourPopovers: ['points-pill'],
          onCompleteTour: nothing,
          onCloseTour: nothing,
          onDismissTour: nothing,
          onRemindLater: nothing,
        }),
      HALF_SEC_IN_MS,
    );
  };
}
