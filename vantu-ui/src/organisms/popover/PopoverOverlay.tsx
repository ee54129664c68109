import { getKitString } from '../../strings/getKitString';
import { PopoverCard } from './PopoverCard';
import { PopoverDialog } from './PopoverDialog';
import { PopoverModal } from './PopoverModal';
import type { PopoverTour } from './usePopoverTour';

/** What a tour shows over the page: the popover, and the question whether to go on. */
export function PopoverOverlay({ tour }: { tour: PopoverTour }) {
  const { popoverState } = tour;
  return (
    <PopoverModal
      visible={popoverState.isModalVisible}
      popoverInfo={popoverState.activePopoverInfo}
      popoverCalculations={popoverState.activePopoverCalculations}
      popoverScaleSize={tour.popoverScaleSize}
      onPressClose={tour.onPressClose}
      onHighlightedContentPress={tour.handleOnChildPress}
      confirmExitDialogVisible={popoverState.isExitDialogVisible}
      confirmExitDialog={
        <PopoverDialog
          subheader={getKitString('popoverDialogBody')}
          onCloseButton={tour.onResume}
          onPrimaryPress={tour.onRemindLater}
          onSecondaryPress={tour.onDismiss}
          testID="popover-exit"
        />
      }
      skipExitingAnimation={popoverState.modalSkipExitingAnimation}
      topInset={0}
    >
      {popoverState.activePopoverIndex === null ? null : (
        <PopoverCard
          key={popoverState.activePopoverIndex}
          {...popoverState.activePopoverContent}
          onPressLink={tour.onPressLink}
          onPressNext={tour.onPressNext}
          onPressClose={tour.onPressClose}
          isLast={tour.isLast}
          testID="popover-card"
        />
      )}
    </PopoverModal>
  );
}
